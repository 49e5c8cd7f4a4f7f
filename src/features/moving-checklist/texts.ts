/**
 * Holds the checklist's wording in two tables, one for the date dialog and one for the screens.
 * validateTypedDate returns the three error messages of dialogText, and the tests spell those out,
 * so rewording one here means changing the tests too.
 */
export const dialogText = {
  whenAreYouMoving: 'When are you moving?',
  editYourMoveInDate: 'Edit your move in date',
  thisWillHelpToPersonalize:
    "This will help to personalise your checklist based on the date you move in. Don't worry, you will be able to change this.",
  iDontKnowYet: "I don't know yet",
  moveInDate: 'Move in date',
  openCalendar: 'Pick from the calendar',
  ddMmYyyy: 'dd / mm / yyyy',
  invalidDateError: 'Please enter valid date',
  formatError: 'Please enter date as per format',
  futureDateError: 'Please enter future date',
};

export const texts = {
  title: 'Your Moving Checklist',
  dontKnow: "Don't know",
  daysRemaining: 'Days remaining',
  highPriority: 'High Priority',
  mediumPriority: 'Medium Priority',
  alsoImportant: 'Also Important',
  sectionComplete: '(Complete)',
  seeOffer: 'See Offer',
  // Names the task, so that the links of different rows can be told apart by their labels.
  moreAbout: (task: string) => `More about: ${task}`,
  empty: 'There is nothing on your checklist at the moment.',
  back: 'checklist',
  markAsComplete: 'Mark as complete',
  backToChecklist: 'Back to checklist',
  successTitle: 'Checklist complete!',
  successText: 'Woohoo! You have completed your move-in checklist, good job.',
};
