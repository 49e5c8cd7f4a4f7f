// Remote configuration, as its service would give it: what switches banners, tiles and popups on, and their content.

/** Pictures stand in the content store; phones need its whole address. */
const content = (host: string) => {
  const picture = (name: string) => `http://${host}/content/${name}.svg`;

  const partner = (name: string, logo: string) => ({
    title: `${name} has a gift for you`,
    subTitle: 'Three months of Dovrel Grow, free',
    img: picture(logo),
    setupTitle: `Welcome from ${name}`,
    setupSubTitle: 'Your three free months of Dovrel Grow are ready. Set up rent tracking and let your rent count.',
  });

  /** Pictures for phones, and wide ones for browsers. */
  const everywhere = (pictures: Record<string, string>) =>
    Object.fromEntries(
      Object.entries(pictures).flatMap(([name, file]) => [
        [name, picture(file)],
        [`${name}Web`, picture(`${file}-wide`)],
      ]),
    );

  const plans = {
    subTitle: 'Choose the plan that suits you. Change or stop it whenever you like.',
    linkText: 'How Dovrel Grow works',
    link: `http://${host}/sandbox/partner/dovrel-grow`,
    flashOffer: { show: false, urlWeb: '', urlMobile: '' },
    stdPointData: [{ heading: 'Your Leasecard, ready to share' }, { heading: 'A monthly look at your credit score' }],
    plusPointData: [
      { heading: 'Everything in Standard' },
      {
        heading: 'Your rent reported to credit agencies',
        title: 'Rent that counts',
        content: 'Each rent payment made on time is added to your credit file, as a mortgage payment would be.',
      },
      { heading: 'A budget that fills itself in' },
    ],
    premPointData: [
      { heading: 'Everything in Plus' },
      { heading: 'A credit line that builds your score' },
      { heading: 'Cover for a missed rent payment' },
    ],
    plusPoints: [{ heading: 'Your rent reported to credit agencies' }, { heading: 'A budget that fills itself in' }],
    premPoints: [{ heading: 'Everything in Plus' }, { heading: 'A credit line that builds your score' }],
    btnStandTxt: { title: 'Stay with Standard' },
    btnPlusTxt: { title: 'Choose Plus', titleSupFee: 'Start with Plus' },
    btnPremTxt: { title: 'Choose Premium', titleSupFee: 'Start with Premium' },
    stdDialog: {
      included: ['Your Leasecard', 'A monthly look at your credit score'],
      notIncluded: ['Rent reported to credit agencies', 'Budget tracker'],
    },
  };

  return {
    join_dovrel: {
      leasecard: {
        title: 'I’m looking for a home to rent',
        body: 'Build your Leasecard once, and show every agent that you are ready to move.',
      },
      hearthwell: {
        title: 'I already rent my home',
        body: 'Let the rent you pay build your credit score.',
      },
      guarantor: {
        title: 'I’m a guarantor',
        body: 'Vouch for somebody’s rent, and see what it means for you.',
      },
      other: { title: 'Something else', body: 'Have a look around first. You can change this later.' },
    },
    embed_partner: {
      bunch: partner('The Bunch', 'partner/the-bunch-logo'),
      dazoVar: partner('DazoVar', 'partner/dazovar-logo'),
      landlordTP: partner('Landlord & Tenant Protection', 'partner-landlord-tp'),
    },

    home_page_tile: {
      dovrelGrowMoving: {
        badge: 'Dovrel Grow',
        title: 'Make your rent count',
        text: 'Paying your rent on time can lift your credit score.',
        tap: 'Tap to start.',
        image: picture('partner/dovrel-grow-women'),
        onPress: '/home/dovrel-grow',
      },
      dovrelGrowMoved: {
        title: 'Make your rent count',
        text: 'Let every rent payment build your credit score.',
        buttonTxt: 'Get started',
        ...everywhere({
          imageGrow: 'grow-start',
          imageError: 'grow-bank',
          imageKestrumCredit: 'grow-credit',
          imageRent: 'grow-rent',
          imageCredit: 'grow-score',
          imageComplete: 'grow-complete',
        }),
      },
    },
    smart_offer_banner: {
      isActive: true,
      offerIdentifier: 'nestwell-contents',
      bannerImageMobile: picture('banner-nestwell'),
      bannerImageWeb: picture('banner-nestwell-wide'),
      productId: 'nestwell-contents',
      promoId: 'nestwell-contents-2026',
    },
    rt_market_place_smart_popup: {
      isActive: true,
      bannerImageMobile: picture('picture-second-nest-furniture'),
      bannerImageWeb: picture('picture-second-nest-furniture'),
      heading: 'For renters who track their rent',
      offAmount: '15% off furniture',
      content: 'Second Nest rents out sofas, beds and desks by the month, and collects them for free.',
      buttonText: 'See the offer',
      path: '/services/common-service/second-nest-furniture',
    },
    is_marketing_opt_in_popup_active: true,
    are_product_reminder_active: true,
    product_reminder_offers: {},

    moving_check_list: true,
    moving_check_list_popup: {},

    dovrel_grow_education_slider: true,
    kestrum_credit_enable: true,
    resolve_missing_payment_timeout: 10,
    suppress_free: false,
    subscription_overview_screen: plans,
    suppress_free_subscription_overview: plans,
    subscription_description: {},
    sub_bill_page_content: {},
    score_simulator_banner: {},
    monthly_round_up: { show: true },
    dovrel_grow_blog: {
      show: true,
      title: 'Good to know',
      blogList: [
        { title: 'What a credit score is made of', image: 'picture-pennywise-savings', page: 'credit-scores' },
        { title: 'Five ways to spend less on energy', image: 'picture-fernhill-energy', page: 'energy' },
        { title: 'Getting your whole deposit back', image: 'picture-tandem-removals', page: 'deposits' },
      ].map(({ title, image, page }) => ({
        title,
        image: picture(image),
        link: `http://${host}/sandbox/partner/${page}`,
        type: 'WEB',
      })),
    },
    pillar_tile: {
      show: true,
      img: picture('picture-pennywise-savings'),
      title: 'A credit card for better scores',
      content: 'Small purchases, paid back on time, show lenders that they can rely on you.',
      btnTxt: 'See if I’m eligible',
      upgradeTitle: 'Comes with Premium',
      upgradeBtnTxt: 'See Premium',
    },
    credit_quiz_tile: {
      show: true,
      img: picture('grow-score'),
      title: 'How much do you know about credit?',
      content: 'Six questions, two minutes, no marks.',
      btnTxt: 'Take the quiz',
      quizLink: `http://${host}/sandbox/partner/credit-quiz`,
    },
  };
};

/** Every value as text, which is how the service keeps it. */
export const settingsFor = (host: string): Record<string, string> =>
  Object.fromEntries(Object.entries(content(host)).map(([key, value]) => [key, JSON.stringify(value)]));
