/*
 * Makes the history that is there at the start: booked movements from a table of rows, and one
 * open request for money. Both turn phone numbers into parties through naming, so the users given
 * must be the same objects that later log in, as other code compares them by identity. Times are
 * counted back from now, so the history never grows old.
 */
import {thaiDay} from './clock';
import {party} from './people';
import type {BookedMovement, Movement, Party, PaymentRequest, User} from './records';

const DAY = 24 * 3600000;

/**
 * The wallet is the number of the card that Somchai has linked, as in his top-ups.
 */
const bank: Party = {name: 'Bravik Bank', wallet: '4000120045678901'};
/** Somchai's credit line. */
const loan: Party = {name: 'Bravik Bank', wallet: '1200045678'};
/**
 * Has no user, as she is outside the service; the rows use her party as it stands.
 */
const mother: Party = {name: 'SOMSRI JAIDEE', wallet: '0891112233'};
const power: Party = {name: 'PEA', wallet: '010000000000001'};

const electricity = {
  ref_no1: '020012345678',
  ref_no2: 'สมชาย ใจดี',
  ref_no3: '99/12 ถนนสุขุมวิท กรุงเทพมหานคร 10110',
  details: [{debt_type: 'FA', bill_period: '256808', total_pay: '843.25', total_interest_amount: '0'}],
};

/**
 * What happened before the start: days ago, from whom to whom, how much, the kinds of movement on either side, and what
 * else its receipt tells.
 */
const rows: [number, string | Party, string | Party, number, string, string, Partial<Movement>?][] = [
  [0, '0898765432', '0812345678', 25000, '0205', '0105'],
  [0, '0812345678', '0898765432', 12050, '0205', '0105'],
  [0, '0812345678', mother, 50000, '0206', '0106'],
  [0, '0898765432', '0866666666', 18500, '0221', '0117'],
  [0, mother, '0866666666', 7500, '0221', '0117'],
  [1, bank, '0812345678', 200000, '', '0312'],
  [1, '0812345678', power, 84325, '0414', '', electricity],
  [1, '0812345678', '0866666666', 24000, '0221', '0117'],
  [7, '0812345678', loan, 50000, '0207', '', {ref_no1: loan.wallet, ref_no2: '00'}],
  [33, mother, '0812345678', 100000, '0206', '0106'],
  [35, '0812345678', '0898765432', 30000, '0205', '0105'],
  [64, '0898765432', '0812345678', 15000, '0205', '0105'],
];

/** Today's lie between midnight in Thailand and now, so that they are today's at any hour. */
const timeOf = (daysAgo: number, place: number) => {
  // The time since midnight is cut into rows.length + 2 parts, 14 for 12 rows, and each place lies
  // one part further back. At 14:00 place 0 falls on 13:00 and place 4 on 09:00, so none reaches
  // midnight. Earlier days get noon.
  const now = Date.now();
  const midnight = Date.parse(`${thaiDay()}T00:00:00+07:00`);
  return new Date(
    daysAgo === 0 ? now - ((now - midnight) * (place + 1)) / (rows.length + 2) : midnight - daysAgo * DAY + DAY / 2,
  );
};

const naming = (users: User[]) => (who: string | Party) => {
  // A ready party passes through; a string is looked up as a phone number.
  if (typeof who !== 'string') return who;
  const user = users.find(({phone}) => phone === who);
  // A wrong number in the rows stops the start instead of leaving a movement without a party.
  if (!user) throw new Error(`Nobody has the number ${who}`);
  return party(user, 'EN');
};

export const past = (users: User[]): BookedMovement[] => {
  const named = naming(users);
  // The rows stand newest first and are turned round at the end, so the result runs from oldest to
  // newest. The reference is numbered by place before that, so the newest row has the lowest
  // number.
  return rows
    .map(([daysAgo, from, to, amount, subType, payeeSubType, told], place) => ({
      at: timeOf(daysAgo, place),
      reference: `2024010500${String(place).padStart(6, '0')}`,
      payer: named(from),
      payee: named(to),
      amount,
      fee: 0,
      note: '',
      subType,
      payeeSubType,
      ...told,
    }))
    .reverse();
};

/** Malee waits for money from Somchai. */
export const openRequests = (users: User[]): PaymentRequest[] => {
  // The parties carry their users, by which the request is listed for both and can be paid by
  // Somchai.
  const named = naming(users);
  return [
    {
      requestId: 'R1000000001',
      at: new Date(Date.now() - DAY),
      expiryDate: thaiDay(new Date(Date.now() + 7 * DAY)),
      amount: 15000,
      status: 'PENDING',
      from: named('0898765432'),
      to: named('0812345678'),
      note: 'ค่าอาหารกลางวัน',
      editable: true,
    },
  ];
};
