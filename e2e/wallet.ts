import type { Sandbox } from './sandboxClient.ts';

/** Ana's wallet, in cents. */
export const walletOf = async (sandbox: Sandbox) => {
  const { wallets } = await sandbox.state({});
  const [id, wallet] = Object.entries<{ balance: number }>(wallets).find(([key]) => key.endsWith('0001'))!;
  return { id, ...wallet };
};

export const setBalance = async (sandbox: Sandbox, balance: number) => {
  const { id } = await walletOf(sandbox);
  await sandbox.state({ wallets: { [id]: { balance } } });
};
