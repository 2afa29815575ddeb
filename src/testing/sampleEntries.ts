// What a traveller types at the checkout, by the labels of the sample partner's fields.

export const guest = {
  'First name': 'Mary',
  'Last name': 'Smith',
  'E-mail': 'mary@post.example',
  'Mobile number': '7700900123',
};

export const card = {
  'Card number': '4111111111111111',
  Expires: '0944',
  'Security code': '737',
  'Street and number': '12 Lantern Close',
  Town: 'London',
  Postcode: 'N1 1AA',
};
