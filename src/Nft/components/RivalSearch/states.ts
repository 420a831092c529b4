/** How far the search for a rival is. Compared by their order. */
export enum RivalSearchContentState {
  INITIAL,
  OPPONENT_SEARCHING,
  OPPONENT_FOUND,
  /** The rival has been seen. */
  OPPONENT_NFT_LOADED,
  BATTLE_CREATED,
  CANCELLED,
}
