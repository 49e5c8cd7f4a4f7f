// The long journeys, by clicking alone: through the app and the sandbox's pages, with no state set from outside.
import type { Page } from '@playwright/test';
import { PASSWORD } from '../sandbox/people.ts';
import { allowBank } from './bankLinking.ts';
import { expect, test } from './fixture.ts';
import {
  addJob,
  addPension,
  askLandlord,
  findAddress,
  nameReferee,
  tellRent,
  uploadTenancyProof,
} from './formSteps.ts';
import { endVendorCheck } from './identityVendor.ts';
import { agentView, openMail, playOtherSide } from './sandboxPages.ts';
import { button, choose, choosePdf, fill, press, signIn, tap } from './steps.ts';

// Replaces the 60 seconds of the Playwright configuration for the tests in this file, because each
// walks through many pages.
test.describe.configure({ timeout: 360_000 });
// Limits a single click or fill to a minute, so that a stuck one fails with its own locator
// instead of using up the six minutes.
test.use({ actionTimeout: 60_000 });

/**
 * Two tests sign up with this address and may run at the same time, so neither may see the account
 * that the other creates.
 */
const ADA = 'ada@renter.test';
const GUARANTOR = 'gil@guarantor.test';

/**
 * The exact match keeps a count such as "0/4 Sections" from being found inside a longer heading.
 */
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/**
 * Both names match as parts and in any case, unlike in `heading` and `button`. Looking inside the
 * dialog keeps an answer such as "Close" from matching a button of the page behind it.
 */
const answerDialog = (page: Page, title: string, answer: string) =>
  page.getByRole('dialog', { name: title }).getByRole('button', { name: answer }).click();

/** From the welcome page to the link in the verification e-mail. */
const signUp = async (page: Page, firstName: string, email: string) => {
  await press(page, 'Create Account');
  await fill(page, 'sign-up-', { 'first-name': firstName, 'last-name': 'Okoye', email, password: PASSWORD });
  // `button` respects case: "Create Account" led to the form, and "Create account" sends it.
  await press(page, 'Create account', 'Accept');
  await expect(page.getByRole('dialog', { name: 'Verify your email' })).toBeVisible();
  await openMail(page, email);
};

/**
 * For a renter's first visit, when the offer comes up. It has to be answered before the callers
 * can go on with the sections.
 */
const openLeasecardFirstTime = async (page: Page) => {
  await tap(page, 'menu_footer_leasecard');
  await answerDialog(page, 'Speed up your Leasecard', 'Not now');
};

/** From the credit check's introduction, for somebody who has given no details yet. */
const passCreditCheck = async (page: Page) => {
  await tap(page, 'credit-check-begin', 'credit-check-date-of-birth');
  await choose(page, 'account-details-', { day: '05', month: 'March', year: '1980' });
  await tap(page, 'credit-check-confirm-date', 'credit-check-phone');
  await page.getByTestId('credit-check-phone-number').fill('07700900999');
  await tap(page, 'credit-check-confirm-phone', 'credit-history');
  // Exact, because "No" as a part, in any case, would also match words such as "now" or "not".
  await page.getByText('No', { exact: true }).click();
  await press(page, 'Save and continue');
  // The next click goes to the text and not to the checkbox itself. Waiting until the checkbox is
  // enabled keeps that click from being lost.
  await expect(page.getByRole('checkbox')).toBeEnabled();
  await page.getByText('By providing this information').click();
  await tap(page, 'confirm-button', 'add-another-address');
  await page.getByTestId('search-address-input-field').fill('LS1 4AP');
  await page.getByTestId('address-result').first().click();
  await choose(page, 'credit-check-', { month: 'March', year: '2020' });
  await tap(page, 'address-details-done-button', 'credit-check-next');
  // Ends on the result and leaves "Continue" to the callers, because it takes a renter and a
  // guarantor to different places.
  await page.getByTestId('credit-check-indicator').waitFor();
};

/** From the list of guarantors, and back to it. */
const inviteGuarantor = async (page: Page) => {
  await press(page, 'Invite a rent guarantor');
  await tap(page, 'have-guarantor-yes', 'open-guarantor-form');
  await fill(page, 'invite-guarantor-', {
    'firstName-field': 'Gil',
    'lastName-field': 'Okoye',
    'phone-field': '07700900111',
    'email-field': GUARANTOR,
  });
  await page.getByText(/^I (confirm|authorise)/).click();
  await press(page, 'Send guarantor request', 'Done');
  // Shows that the invitation has reached the list, so that a caller may leave the page or turn to
  // the guarantor's side.
  await expect(page.getByText('Pending acceptance')).toBeVisible();
};

// `page` stays with the renter, while `otherDevice` is in turn the agent, the employer, the
// landlord and a second agent. The steps build on each other and can't be reordered freely: the
// bank linked for the income is used again for the rent and the savings, and the references asked
// for in one step are answered in a later one. The count of sections follows this path, from 0/4
// through 0/9 and 6/9 to 9/9.
test('a new renter completes every section of the Leasecard, and agents see it complete', async ({
  page,
  otherDevice,
}) => {
  // Waits for the address first, so that "Close" is pressed on the success page and not on the
  // form that is still saving.
  const closeSuccess = async () => {
    await page.waitForURL(/\/success\//);
    await press(page, 'Close');
  };

  await test.step('sign up', async () => {
    await page.goto('/');
    await signUp(page, 'Ada', ADA);
    await press(page, "Let's go", /looking for a home/);
    await openLeasecardFirstTime(page);
    await expect(heading(page, '0/4 Sections')).toBeVisible();
  });

  await test.step('connect with an agent who asks for everything', async () => {
    const asks = 'Another agency asks for the Leasecard, with references, a guarantor, ID and the right to rent';
    await playOtherSide(page, ADA, asks);
    // Connecting brings the agent's demands, which raise the count from 4 to 9 sections. The two
    // dialogs after it are put off with "Not now", because later steps fill in those sections one
    // by one.
    await answerDialog(page, 'Reference Request', 'Connect');
    await answerDialog(page, 'Leasecard requirements', 'Not now');
    await answerDialog(page, 'Right To Rent', 'Not now');
    await expect(heading(page, '0/9 Sections')).toBeVisible();
    // The agent's page words the same count differently. Checking both sides shows that the new
    // demands have reached renter and agent alike.
    await expect(await agentView(otherDevice, 'Quill Residential')).toContainText('0 of 9 sections complete');
  });

  await test.step('prove the income by linking a bank', async () => {
    await tap(page, 'new_income');
    await press(page, 'Begin', 'Choose your main income');
    await addJob(page);
    await page.getByTestId('income_salary').fill('34000');
    await choose(page, '', { income_frequency: 'Monthly' });
    await press(page, 'Verify with Open Banking');
    await allowBank(page, 'Thistle');
    await press(page, 'Select Holloway Design Salary');
    await tap(page, 'submit-button');
    await expect(page.getByTestId('complete-income-value')).toHaveText('£1,133.00');
  });

  await test.step('prove the rent from the same bank', async () => {
    // Goes on from the success page of the income, which the step before left open. The credit
    // check and the references begin in the same way, with "Continue".
    await press(page, 'Continue', 'Verify your Rent');
    await tap(page, 'rented-yes', 'homeowner-no', 'living_situation_save_button');
    await page.getByRole('textbox', { name: 'Who is it paid to?' }).fill('Marlow Lettings');
    await tap(page, 'rent_save_button');
    await page.getByTestId('rent_amount').fill('895');
    await choose(page, '', { rent_frequency: 'Monthly' });
    await press(page, "Let's Go!");
    // The bank was linked in the income step and is offered here by name, so there is no second
    // allowBank. If the link were not kept, this click would find nothing.
    await page.getByText('Thistle').click();
    // Takes the first of the matching payments. Without `first`, Playwright refuses to click when
    // more than one element matches.
    await page.getByText('MARLOW LETTINGS RENT').first().click();
    await tap(page, 'next-button', 'confirm-save-button', 'submit-button');
    await expect(page.getByText('We’ve verified your past rent payments')).toBeVisible();
  });

  await test.step('pass the credit check', async () => {
    await press(page, 'Continue');
    await passCreditCheck(page);
  });

  await test.step('ask the employer, the landlord and a guarantor', async () => {
    await press(page, 'Continue', 'Get an Employment Reference', 'Add');
    await tap(page, 'employer-reference-item', 'Next');
    // A later step opens the mail of this very address to answer, so the two must stay equal. The
    // landlord has another address, which keeps the two requests apart.
    await nameReferee(page, 'mo@acme.test');
    await page.getByLabel('Their job title').fill('Director');
    await tap(page, 'email-notifications');
    await press(page, 'Submit', 'Continue', 'Get a Landlord Reference');
    await tap(page, 'landlord-reference-yes-radio-button', 'landlord-reference-next');
    await askLandlord(page, 'mo@lets.test');
    await press(page, 'Continue');
    await inviteGuarantor(page);
    // inviteGuarantor ends on the list of guarantors, and the next step needs the sections again.
    await press(page, 'Go back');
  });

  await test.step('prove the right to rent, and the identity with the same passport', async () => {
    // Has to come before the identity check, which takes over the passport that is proved here.
    await tap(page, 'right-to-rent-section');
    await press(page, 'Start Right To Rent Check', 'Grant Access', 'Done');
    await tap(page, 'passport');
    await press(page, 'Continue');
    await endVendorCheck(page);
    await expect(page.getByText('GB Passport')).toBeVisible();
    await press(page, 'Leasecard');
    await tap(page, 'identity-verification-section');
    // There is no endVendorCheck this time: "Select" takes the passport from the right to rent, so
    // the vendor's pages don't come up again.
    await press(page, 'Start Identity Check', 'Select', 'Continue');
    // Exact, because "Pass" as a part would also match "GB Passport".
    await expect(page.getByText('Pass', { exact: true })).toBeVisible();
    await press(page, 'Leasecard');
  });

  await test.step('fill in the rental profile', async () => {
    await tap(page, 'rental-preference');
    // The `.?` stands for a straight apostrophe, a curly one or none. The anchors make up for
    // `exact`, which Playwright ignores for a pattern.
    await press(page, /^Let.?s Go!$/);
    await tap(page, 'date-no', 'address-yes', 'sharedHouse-no', 'preference_save_button');
    await closeSuccess();
  });

  await test.step('add savings', async () => {
    await tap(page, 'savings');
    await press(page, 'Verify your savings', 'Add');
    await page.getByTestId('source_name').fill('Deposit fund');
    await choose(page, '', { source_type: 'Current account' });
    await tap(page, 'source_save_button');
    await page.getByTestId('saving_salary').fill('4000');
    await press(page, 'Verify with Open Banking');
    await page.getByText('Thistle').click();
    await press(page, 'Save');
    await tap(page, 'submit-button');
    await closeSuccess();
    // The three open sections are the ones that wait for somebody else: the employer, the landlord
    // and the guarantor.
    await expect(heading(page, '6/9 Sections')).toBeVisible();
  });

  await test.step('the employer answers', async () => {
    await openMail(otherDevice, 'mo@acme.test');
    await tap(otherDevice, 'verify-employment-begin', 'verify-employment-work-in-company-YES');
    // The salary is the one that the renter entered for the income, so the employer's answer
    // agrees with it.
    await fill(otherDevice, 'verify-employment-', {
      'company-name': 'Acme',
      name: 'Mo Baker',
      position: 'Director',
      'work-email': 'mo@acme.test',
      phone: '07700900123',
      'employee-position': 'Clerk',
      'annual-salary': '34000',
    });
    await choose(otherDevice, 'employment-start-', { day: '15', month: 'March', year: '2020' });
    await tap(otherDevice, 'verify-employment-FULL_TIME', 'verify-employment-PERMANENT', 'verify-employment-submit');
    await expect(otherDevice.getByText('Great, thanks!')).toBeVisible();
  });

  await test.step('the landlord answers', async () => {
    await openMail(otherDevice, 'mo@lets.test');
    await tap(otherDevice, 'verify-landlord-begin', 'rent-this-property-YES');
    const details = { name: 'Mo Baker', email: 'mo@lets.test', phone: '07700900123', 'rent-amount': '950' };
    await fill(otherDevice, 'verify-landlord-', details);
    await choose(otherDevice, 'verify-landlord-start-', { month: 'March', year: '2020' });
    // These are the ends of test ids, tapped in this order, so "submit" must stay last. For
    // example, "isNoticed-NO" becomes "verify-landlord-isNoticed-NO". Test ids respect case, so
    // the lower-case "no" after isPropertyDamaged has to stay as it is.
    const answers = ['isNoticed-NO', 'isAnyRentArrears-NO', 'isPropertyDamaged-no', 'isRenterSatisfying-YES', 'submit'];
    await tap(otherDevice, ...answers.map((answer) => `verify-landlord-${answer}`));
    await expect(otherDevice.getByText('Great, thanks!')).toBeVisible();
  });

  await test.step('our team and the guarantor do their part', async () => {
    // The order matters for the guarantor, who accepts the invitation before completing a
    // Leasecard.
    await playOtherSide(
      page,
      ADA,
      'Our team verifies the received references',
      'The invited guarantor accepts',
      'The guarantor completes their Leasecard',
    );
    // This dialog comes up once the last sections are done, and has to be closed before the page
    // behind it is checked.
    await answerDialog(page, 'Our offers for movers', 'Close');
    // The finished count is a button with "Complete" in its name, so `heading` would not find it.
    await expect(button(page, '9/9 Sections Complete')).toBeVisible();
    await expect(await agentView(otherDevice, 'Quill Residential')).toContainText('9 of 9 sections complete');
  });

  await test.step('share it with a second agent', async () => {
    await press(page, 'Sharing');
    await tap(page, 'agent-connections', 'invite-button');
    await fill(page, 'connection-', {
      'name-input': 'Ana Reyes',
      'company-input': 'Reyes Lettings',
      'phone-number': '07700900222',
      'email-input': 'ana@reyes.test',
    });
    await tap(page, 'connection-send-invite', 'connection-sent-invite-popup-done-button');
    await openMail(otherDevice, 'ana@reyes.test');
    await press(otherDevice, 'Accept the invitation');
    // The second agent has asked for nothing extra, so the count is out of the 4 sections that the
    // renter began with, not out of the 9 that the first agent sees.
    await expect(otherDevice.getByText('4 of 4 sections complete')).toBeVisible();
  });
});

// One renter on one page, with each step starting where the last one ended. The sandbox's clock
// matters here: the test begins in May 2026 and moves past the rent day in June, so the payments
// it picks are named by their dates.
test('a new renter tracks their rent, resolves a missed month, upgrades and reads the credit report', async ({
  page,
}) => {
  // A locator looks for its element anew at each use, so this one serves both before and after the
  // count changes.
  const monthsTracked = page.getByTestId('rent-tracking-months-label');

  await test.step('sign up and take the free plan', async () => {
    await page.goto('/');
    await signUp(page, 'Ada', ADA);
    await press(page, "Let's go", /I already rent my home/, 'Get started');
    await tap(page, 'standard-subscription');
    await press(page, 'Choose Standard', 'Continue with Standard');
  });

  await test.step('accept the terms and set up rent tracking', async () => {
    await press(page, 'Setup Rent Tracking');
    await press(page, 'Get started');
    await tap(page, 'check-box-tc', 'continue-button');
    await findAddress(page, 'LS1 4AP', /Rose Cottage/);
    await choose(page, 'move-in-', { day: '15', month: 'Apr', year: '2022' });
    await tap(page, 'continue-button');
    await tellRent(page, 'per month');
    await tap(page, 'add-another-bank');
    await allowBank(page, 'Thistle');
    // The id holds the date of the payment. 1 May 2026 lies before TODAY, 13 May, so the payment
    // is already in the bank's list. Whoever moves TODAY has to look at this id too.
    await tap(page, 'payment-2026-05-01-1', 'continue-button');
    await uploadTenancyProof(page, 'agreement.pdf');
    await tap(page, 'date-of-birth');
    await choose(page, 'dob-', { day: '05', month: 'March', year: '1990' });
    await tap(page, 'save', 'phone-number');
    await page.getByTestId('prem-phone').fill('07911123456');
    await tap(page, 'continue-btn');
    await page.getByText('I confirm that the details').click();
    await press(page, 'Confirm and continue', 'Report to Experian only', 'Go to Rent Tracking Overview');
    // Checked before our team accepts the proof, because that ends the pending state. The first
    // month is counted after it.
    await expect(page.getByText('Proof of Tenancy pending verification')).toBeVisible();
    await playOtherSide(page, ADA, 'Our team accepts the proof of tenancy');
    await expect(monthsTracked).toHaveText('1');
  });

  await test.step('miss a month and resolve it', async () => {
    // Moves the date on for everybody, so the steps from here on run in June and no longer on
    // TODAY.
    await playOtherSide(page, ADA, 'The next rent day passes, for everyone, and this renter’s rent isn’t found');
    await press(page, 'Resolve Now');
    // Both questions are answered with "Yes", so each button is looked up inside the group of its
    // own question. The names are only parts of the questions.
    for (const question of ['Do you think you made', 'out of these banks'])
      await page.getByRole('group', { name: question }).getByRole('button', { name: 'Yes' }).click();
    // The June rent was paid, but under a text that wasn't recognised as rent. Confirming this
    // payment fills the missed month, and the count goes from 1 to 2.
    await press(page, /^01 Jun 2026, TRANSFER TO LANDLORD/, 'Yes update', 'Go to Rent Tracking');
    await expect(monthsTracked).toHaveText('2');
  });

  await test.step('upgrade to Premium', async () => {
    await press(page, 'Upgrade', 'Choose Premium', 'Continue to payment', 'Continue', 'Save the card');
    // Makes sure that "Close" belongs to the success screen and not to a page of the payment.
    await page.waitForURL(/success-screen\/PREM/);
    await press(page, 'Close');
    await expect(page.getByText('DovrelGrow - Premium')).toBeVisible();
  });

  await test.step('confirm the identity and run the credit check', async () => {
    await press(page, 'Access credit score', 'Get Started');
    await tap(page, 'step-idVerification');
    await press(page, 'Start the ID check');
    await endVendorCheck(page);
    await expect(heading(page, 'Your identity is confirmed')).toBeVisible();
    await press(page, 'Continue');
    // This is a link, which `press` can't find because it looks for buttons. The pattern has no
    // end anchor, so the link's name may go on after these words.
    await page.getByRole('link', { name: /^Run your credit check/ }).click();
    await page.getByText('These details are right').click();
    await press(page, 'Run my credit check', 'See your credit insights');
    await expect(heading(page, 'Your credit insights')).toBeVisible();
  });

  await test.step('read the report', async () => {
    await press(page, 'Go back');
    await expect(heading(page, 'Your credit profile')).toBeVisible();
    await press(page, 'Close', 'Report');
    // Looks inside the tab's panel, so that a score shown elsewhere on the page doesn't count.
    await expect(page.getByRole('tabpanel').getByRole('img', { name: 'Credit score: 612 out of 1000' })).toBeVisible();
    await page.getByRole('tab', { name: 'Accounts' }).click();
    await expect(page.getByText('Current balance: £1,284.50')).toBeVisible();
  });
});

// `page` is the renter and the second device is the guarantor throughout, so the agent needs a tab
// of their own. The test follows one file from three sides: what the guarantor does must show for
// the renter and for the agent.
test('a guarantor goes from the invitation to a finished file', async ({ page, otherDevice: guarantor }) => {
  const NELL = 'new@renter.test';
  const expectAgentToSee = async (progress: string) => {
    // A new tab for each check loads the file afresh and leaves the renter's page where it is. It
    // is closed again so that no old view stays open.
    const agent = await page.context().newPage();
    const file = await agentView(agent, 'Marlow Lettings');
    await expect(file.getByRole('row', { name: 'Guarantor' })).toContainText(progress);
    await agent.close();
  };

  await test.step('a renter is asked for a guarantor and invites one', async () => {
    await page.goto('/');
    await press(page, 'Sign In');
    // Signs in instead of signing up, so this renter must already be among the sandbox's people,
    // with the shared password.
    await signIn(page, NELL);
    await openLeasecardFirstTime(page);
    await playOtherSide(page, NELL, 'A letting agent wants a guarantor');
    await answerDialog(page, 'Leasecard requirements', 'View requirements');
    await press(page, 'Go to Leasecard');
    await tap(page, 'guarantor');
    await inviteGuarantor(page);
  });

  await test.step('the guarantor signs up and accepts', async () => {
    // The invitation leads to the page where signUp begins. signUp then opens the same mailbox a
    // second time, for the verification.
    await openMail(guarantor, GUARANTOR);
    await signUp(guarantor, 'Gil', GUARANTOR);
    await expect(guarantor).toHaveURL(/sign-up-success\?guarantor=true/);
    await press(guarantor, /^Let.s go/i);
    await answerDialog(guarantor, 'Guarantor Request', 'Connect');
    // For the guarantor the offer follows the connection by itself, without a tap on the menu, so
    // openLeasecardFirstTime doesn't fit here.
    await answerDialog(guarantor, 'Speed up your Leasecard', 'Not now');
    // The three sections are the income, the rent and the credit check, which the next steps
    // complete in this order.
    await expect(heading(guarantor, '0/3 Sections')).toBeVisible();
  });

  await test.step('proves a pension with a document, and owns their home', async () => {
    await tap(guarantor, 'new_income');
    await press(guarantor, 'Begin', 'Choose your main income');
    await addPension(guarantor);
    await guarantor.getByTestId('income_salary').fill('40000');
    await choose(guarantor, '', { income_frequency: 'Monthly' });
    await press(guarantor, 'Upload Documents Instead', 'Upload Documents', 'Pension statement');
    // Opens the upload sheet, which choosePdf expects to find open.
    await tap(guarantor, 'upload_documents');
    await choosePdf(guarantor, 'pension.pdf');
    await press(guarantor, 'Submit');
    // The name includes the number of files, so this shows that the PDF was filed under the
    // pension statement. The "Submit" before it sent the sheet, and the next one sends the income
    // itself.
    await expect(button(guarantor, 'Pension statement 1 Document')).toBeVisible();
    await press(guarantor, 'Submit', 'Continue', 'Verify your Rent');
    // An owner has no rent payments to prove, so the section ends here without a bank.
    await tap(guarantor, 'rented-no', 'homeowner-yes', 'living_situation_save_button');
    await expect(guarantor.getByText('Thanks for confirming')).toBeVisible();
  });

  await test.step('is not done for the renter or the agent without a credit check', async () => {
    // Long enough for our team to review the document.
    await playOtherSide(page, NELL, 'A day passes, for everyone');
    // The day has to pass first. Otherwise the file could be in progress because of the unreviewed
    // document, and the check would say nothing about the missing credit check.
    await expect(page.getByText('Leasecard in Progress')).toBeVisible();
    await expectAgentToSee('In progress');
  });

  await test.step('passes the credit check, which finishes the file for all three', async () => {
    await press(guarantor, 'Continue');
    await passCreditCheck(guarantor);
    await press(guarantor, 'Continue');
    await expect(button(guarantor, '3/3 Sections Complete')).toBeVisible();
    // The renter's page was loaded before the guarantor finished, so it is loaded again to fetch
    // the new state.
    await page.reload();
    await page.getByText('Gil Okoye').click();
    // Exact, so that a longer text with "complete" in it can't pass for the finished state.
    await expect(page.getByText('Complete', { exact: true })).toBeVisible();
    await expectAgentToSee('Complete');
  });
});
