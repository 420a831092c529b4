interface Read<Answer> {
  /** What an equal read has brought that began later and was answered earlier. */
  newerAnswer?: Answer;
}

/**
 * Equal reads may be answered in the wrong order, when an app comes back to the front, say. Whoever is late gets the newer
 * answer then, and nobody finds things as they were before.
 */
export function createOrderedReader<Answer extends object>() {
  const running = new Map<string, Read<Answer>[]>();

  return async (subject: string, read: () => Promise<Answer>): Promise<Answer> => {
    const mine: Read<Answer> = {};
    const equal = running.get(subject) ?? [];
    running.set(subject, [...equal, mine]);
    try {
      const answer = await read();
      if (mine.newerAnswer) return mine.newerAnswer;
      for (const older of equal) older.newerAnswer = answer;
      return answer;
    } catch (error) {
      if (mine.newerAnswer) return mine.newerAnswer;
      throw error;
    } finally {
      const others = running.get(subject)!.filter((other) => other !== mine);
      if (others.length > 0) running.set(subject, others);
      else running.delete(subject);
    }
  };
}
