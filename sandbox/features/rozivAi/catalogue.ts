/** What the engines say, by engine. */
export type Replies = Record<string, string>;

const steps: Replies = {
  chatgpt: `## How many steps a day?

**7,000 to 8,000** steps a day bring most of the benefit for your heart. Beyond 10,000 the gain flattens out.

1. Find your average of the last week.
2. Add **500 steps** to it, and keep that for a week.
3. Repeat until you are where you want to be.

| Steps a day | What studies saw | Time on foot |
|---|---|---|
| 4,000 | a third fewer early deaths than at 2,000 | 35 min |
| 7,000 | half as many | 65 min |
| 10,000 | little more than at 7,000 | 95 min |

> Pace matters less than regularity: a slow walk each day beats one long march.

Ask your doctor first if you have a heart condition.`,
  llama: `There is no magic number. *10,000* began as the name of a pedometer in 1965.

- Under 60: aim for 8,000 to 10,000
- Over 60: 6,000 to 8,000
- After a long illness: start with what feels easy
  - three walks of ten minutes
  - level ground

More on this: https://health.example/steps`,
  gemini: `### In short
Any increase helps, and the first 4,000 steps count the most.

To see what your walking earns, divide your steps by the rate:

\`\`\`js
const rate = 5786; // steps for one ROZIV today
const earned = 8000 / rate; // 1.38 ROZIV
\`\`\`

The rate grows over time, so the same walk mints a little less next year.`,
};

const sleep: Replies = {
  chatgpt: `## Walk in the evening?

Yes, if it ends **an hour before bed**. An easy walk lowers stress hormones and helps you fall asleep.

- Keep it slow: you should be able to talk
- Dim the lights when you are back
- Leave your phone in the hall`,
  llama: `A short evening walk is fine for most people. Hard training within an hour of bedtime may keep you awake.`,
  gemini: `Light decides more than movement: **morning light** on your walk sets your clock, and you get tired on time at night.`,
};

const blockchain: Replies = {
  chatgpt: `A **blockchain** is a list of records that many computers keep together.

1. Somebody signs a transaction.
2. The computers check the signature and the balance.
3. The transaction joins a *block*, and every copy of the list gets it.

Nobody can change an old block without changing all that follow.`,
  llama: `Think of a notebook with a thousand copies. Whoever writes into one has to convince the others.`,
  gemini: `| Term | Meaning |
|---|---|
| Block | a page of the notebook |
| Key | your signature; whoever has it can spend |
| Gas | what it costs to write a line |`,
};

export const samples: { text: string; category: string; replies: Replies }[] = [
  { text: 'How many steps a day keep me healthy?', category: 'health', replies: steps },
  { text: 'What is a blockchain, in simple words?', category: 'roziv', replies: blockchain },
  { text: 'Does an evening walk help me sleep?', category: 'health', replies: sleep },
  {
    text: 'Why is the sky blue?',
    category: 'science',
    replies: {
      chatgpt: `Sunlight holds all colours. Air scatters **blue** light about *four times* as much as red, so blue reaches you from every side.

At sunset the light comes a longer way through the air. The blue is gone by then, and red is left.`,
      llama: `Because small molecules scatter short waves best. This is called *Rayleigh scattering*.`,
      gemini: `- Noon: a short way through the air, blue sky
- Evening: a long way, red sky
- On the Moon: no air, black sky`,
    },
  },
];

/** What a question gets that nobody has foreseen. */
const toAnything = (question: string): Replies => ({
  chatgpt: `## ${question}

Here is a way to look at it:

1. **Start with what you know.** Write down what you have seen yourself.
2. **Ask who would disagree**, and why.
3. **Try the smallest step** that could prove you wrong.

Tell me more about your situation for a more precise answer.`,
  llama: `Good question! It depends on where you start from. Most people do best with one small change at a time.`,
  gemini: `### Three things to consider
- What would a good outcome look like?
- What does it cost you to wait?
- Who has solved it before?`,
});

export const repliesTo = (question: string): Replies =>
  samples.find(({ text }) => text === question)?.replies ?? toAnything(question);
