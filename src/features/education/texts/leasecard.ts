/**
 * Holds the wording that introduces the Leasecard and the rental preferences, grouped by slide. A
 * slide with only standard keys, such as second here, can be spread straight into a component's
 * props, so a key added to it is passed on as a prop too. The first slide has a guarantor's
 * description next to the usual one, and the screen picks between them.
 */
export const leasecard = {
  btnText: 'Create your Leasecard™',
  slides: {
    first: {
      title: 'Meet your Leasecard',
      description: 'One file with what agents and landlords ask for, ready for when you find a home you love.',
      guarantorDescription: 'One file that shows an agent or landlord you can stand behind someone’s rent.',
      tenMinutes: 'About 10 minutes to get started',
    },
    second: {
      title: 'Build it at your own pace',
      description:
        'Start with your income and add the rest a section at a time. Your Leasecard shows what’s done and what comes next.',
    },
    third: {
      preTitle: 'Found a place?',
      title: 'Share it in a few taps',
      description: 'Connect with your agent or landlord to let them see it. Keep it for your next move, too.',
    },
  },
};

/**
 * The second group serves two sections: title goes with description, and subtitle with text. The
 * link between a date, an address and the offer of help is made only in that last text.
 */
export const rentalPreferences = {
  btnText: 'Lets Go!',
  slides: {
    first: {
      title: 'Your rental profile',
      description: 'Tell us about the home you’re moving to, or the one you’re hoping to find.',
      takeMinutes: 'Takes about 2 minutes',
    },
    second: {
      title: 'What will I be asked?',
      description:
        'If you know when or where you’re moving, we’ll ask for those details. If you’re still looking, we’ll ask what you need from a home, such as bedrooms, furniture or room for a pet. You can change your answers whenever your plans do.',
      subtitle: 'A hand with the move',
      text: 'Once you have a date and an address, our partner Just Move In can help you set up the bills for your new home. It’s up to you whether you use them.',
    },
  },
};
