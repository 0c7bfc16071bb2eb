/** An amount in lei, without the currency: "1500,00". */
export const formatMoney = (amount: number) => amount.toFixed(2).replace('.', ',');
