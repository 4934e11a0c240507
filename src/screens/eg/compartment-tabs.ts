import { screenTabs } from '../kit/screen-tabs';

/** Tabs for the emergency generator and the switchboard that it feeds, which stand in one compartment. */
export const compartmentTabs = (active: 'eg' | 'esb') =>
  screenTabs(
    {
      name: 'Emergency generator section — the set or its switchboard',
      tabs: [
        { id: 'eg', en: '🕯 EMERGENCY GEN', my: 'အရေးပေါ် generator' },
        { id: 'esb', en: '🗄 EMERGENCY SWBD', my: 'အရေးပေါ် switchboard' },
      ],
      hint: ['ONE COMPARTMENT — the set and the board it feeds', 'set နဲ့ သူကျွေးတဲ့ board — အခန်းတစ်ခန်းတည်း'],
    },
    active,
  );
