import type { RewardOffer } from 'src/Rewards/store/types';

interface Draw extends Partial<RewardOffer> {
  /** Milliseconds from now; no date without it. */
  drawIn?: number;
  isEntered?: boolean;
  result?: string;
}

/** A prize draw that asks for 500 Roziv in jars. */
export const createDraw = ({ drawIn, isEntered, result, ...offer }: Draw = {}): RewardOffer => ({
  id: 1,
  type: 'prizedraw',
  state: 'active',
  title: 'Headphones',
  subtitle: '',
  description: '',
  image_url: 'https://pictures.example/cover.webp',
  action_text: 'Enter',
  how_it_works_text: '',
  required_roziv: 500,
  reward: isEntered ? { id: 9, email: 'walker@mail.example' } : null,
  prizedraw:
    drawIn === undefined
      ? null
      : { prizedraw_at: new Date(Date.now() + drawIn).toISOString(), your_win_state: result },
  ...offer,
});
