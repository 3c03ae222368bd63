/** What can be kept as a favourite. */
export const favouriteKinds = [
  {id: 1, typename: 'Orvane'},
  {id: 2, typename: 'Prompt Pay'},
  {id: 3, typename: 'Bravik Bill Payment'},
  {id: 4, typename: 'Bulk Payment'},
  {id: 5, typename: 'Mobile Bill Payment'},
  {id: 6, typename: 'AIS Fiber Bill Payment'},
];
