import ts from 'typescript';

export interface Message {
  id: string;
  text: string;
}

export interface FileMessages {
  messages: Message[];
  problems: string[];
}

/**
 * Finds the message descriptors of one source file and checks that each stands in a group at the top of the
 * file, under an id that spells the file's path below src, the group's name (which one group may leave out)
 * and the descriptor's key.
 */
export function findMessages(path: string, source: string): FileMessages {
  // The name tells the parser the kind: as TSX, "<Value>(" of a generic arrow function would open a tag.
  const file = ts.createSourceFile(path, source, ts.ScriptTarget.Latest, true);
  const filePath = path.replace(/^src\/|\.tsx?$/g, '').replaceAll('/', '.');
  const messages: Message[] = [];
  const problems: string[] = [];
  const unnamedGroups = new Set<string>();

  const visit = (node: ts.Node): void => {
    const problem = ts.isObjectLiteralExpression(node) ? takeDescriptor(node) : checkAttribute(node);
    if (problem) {
      const { line } = file.getLineAndCharacterOfPosition(node.getStart(file));
      problems.push(`${path}:${line + 1}: ${problem}`);
    }
    ts.forEachChild(node, visit);
  };

  const takeDescriptor = (node: ts.ObjectLiteralExpression): string | undefined => {
    if (!node.properties.some((property) => property.name?.getText(file) === 'defaultMessage')) return;
    const id = getLiteral(node, 'id');
    const text = getLiteral(node, 'defaultMessage');
    if (id === undefined || text === undefined || node.properties.length !== 2) {
      return 'a message has an id and a defaultMessage, both written out, and nothing else';
    }
    const place = findPlace(node);
    if (!place) return `"${id}" belongs into a group of messages at the top of the file`;

    messages.push({ id, text });
    const { group, key } = place;
    if (id === `${filePath}.${group}.${key}`) return;
    if (id !== `${filePath}.${key}`) {
      return `the id "${id}" should be "${filePath}.${key}" or "${filePath}.${group}.${key}"`;
    }
    unnamedGroups.add(group);
    if (unnamedGroups.size > 1) return `"${id}" needs the name of its group: another group here has none`;
  };

  visit(file);
  return { messages, problems };
}

const checkAttribute = (node: ts.Node) =>
  ts.isJsxAttribute(node) &&
  node.name.getText() === 'defaultMessage' &&
  node.initializer &&
  ts.isStringLiteral(node.initializer)
    ? 'a text belongs into a group of messages at the top of the file'
    : undefined;

function getLiteral(node: ts.ObjectLiteralExpression, name: string): string | undefined {
  const property = node.properties.find((candidate) => candidate.name?.getText() === name);
  return property && ts.isPropertyAssignment(property) && ts.isStringLiteralLike(property.initializer)
    ? property.initializer.text
    : undefined;
}

/** The descriptor's key and the name of the top-level constant that holds its group. */
function findPlace(descriptor: ts.ObjectLiteralExpression): { group: string; key: string } | undefined {
  const entry = descriptor.parent;
  if (!ts.isPropertyAssignment(entry)) return;
  let holder: ts.Node = entry.parent.parent;
  // "defineMessages({ ... })", "{ ... } as const" and the like hold the group as it is.
  while (ts.isCallExpression(holder) || ts.isAsExpression(holder) || ts.isSatisfiesExpression(holder)) {
    holder = holder.parent;
  }
  if (!ts.isVariableDeclaration(holder) || !ts.isSourceFile(holder.parent.parent.parent)) return;
  return { group: holder.name.getText(), key: entry.name.getText().replace(/^['"]|['"]$/g, '') };
}
