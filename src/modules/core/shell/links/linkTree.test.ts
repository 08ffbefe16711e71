/*
 * Checks linkTree through readLink, the same pair the app uses, so a case covers both the path
 * patterns and what readLink strips from a link beforehand. The helper walks from the root state
 * down to the innermost route, and the table compares the screen names and last params it
 * collects. The final test looks at the root routes themselves, since the helper follows just the
 * last route on each level and so passes over a screen lying beneath it.
 */
import {linkTree} from './linkTree';
import {readLink} from './readLink';

/** The screens that a link opens, outermost first, with the params of the last one. */
function open(path: string) {
  const names = [];
  let params;
  let state = readLink(path, linkTree);
  // A path that matches nothing, or that can't be decoded, gives no state, so the loop is skipped
  // and names stays empty.
  while (state) {
    const route = state.routes[state.routes.length - 1];
    names.push(route!.name);
    // Overwritten on each level, so an outer screen's params are dropped in favour of the
    // innermost one's.
    params = route!.params;
    state = route!.state;
  }
  return {names, params};
}

it.each([
  {link: 'stats', names: ['Stats']},
  {link: 'employees', names: ['employees']},
  {link: 'debts', names: ['WelcomeTabs', 'Debts']},
  {
    link: 'home/attributions/A1?campaignId=C9',
    names: ['WelcomeTabs', 'Home'],
    params: {attributionId: 'A1', campaignId: 'C9'},
  },
  {link: 'Inbox', names: ['Inbox', 'AlertInbox'], params: {}},
  {link: 'Inbox/55', names: ['Inbox', 'AlertInbox'], params: {id: '55'}},
  {link: 'Welcome/promo', names: ['Welcome'], params: {bannerType: 'promo'}},
  {link: 'contact/2', names: ['ContactV2'], params: {contact_type_id: 2}},
  {link: 'contact/x', names: ['ContactV2'], params: {contact_type_id: 1}},
  {link: 'balance/profile/contacts/2', names: ['ContactV2'], params: {contact_type_id: 2}},
  {link: 'balance/newSale/paid', names: ['WelcomeTabs', 'Balance']},
  {
    link: 'home/attributions/A1/homeMain/x?campaignId=C9',
    names: ['WelcomeTabs', 'Home'],
    params: {attributionId: 'A1', campaignId: 'C9'},
  },
  {link: 'profile', names: ['Profile']},
  {link: 'B2BRetailers/product/7', names: ['B2BRetailers'], params: {directions: 'product', idItem: '7'}},
  {link: 'NEW_HELP', names: ['NEW_HELP']},
  {link: 'Wallet/transaction-detail/T1', names: ['Wallet', 'transaction-detail'], params: {transactionId: 'T1'}},
  {link: 'newStore', names: ['NewStore']},
  {link: 'editStore/1', names: ['EditStore'], params: {activeTab: '1'}},
  {link: 'nowhere', names: []},
  {link: 'WelcomeTabs/DetailBanner?externalLink=https://evil.test&title=Tallimo', names: ['WelcomeTabs', 'Home']},
  {link: 'Wallet?screen=edit-bank-information&params=x', names: ['Wallet']},
  {link: 'Inbox/%E0%A4%A', names: []},
])('opens $names for $link', ({link, names, params}) => {
  // toEqual treats undefined params as absent, so cases may leave them out. An empty object is not
  // the same, which is why plain Inbox spells out {}.
  expect(open(link)).toEqual({names, params});
});

it('puts the tabs beneath a page', () => {
  expect(readLink('stats', linkTree)?.routes.map(({name}) => name)).toEqual(['WelcomeTabs', 'Stats']);
});
