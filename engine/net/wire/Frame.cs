/*
 * Turns a command and its fields into one length-prefixed run of bytes and back. Write lets a
 * growing Writer emit the command as a key and then the fields, recursing through nested objects
 * and lists, and fills in the length last. Decoding takes two steps: ReadHead gives the content
 * length, then Read takes exactly that many bytes, without the head, through a Reader that shrinks
 * its span as it goes. Writer and Reader mirror each other, so a change to the layout of a kind
 * must be made in both. Input that breaks a limit or ends early raises BrokenFrameException.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>Encodes and decodes a command with its fields. <c>format.md</c> beside this file describes the format.</summary>
public static class Frame
{
    /// <summary>
    /// Counts the content without its head: 1 &lt;&lt; 20 is 1,048,576 bytes.
    /// </summary>
    public const int LongestFrame = 1 << 20;

    /// <summary>
    /// Passing one of the first four while reading rejects the frame; passing MostKnownKeys only
    /// ends the caching of keys. LongestText counts UTF-8 bytes, not characters.
    /// </summary>
    const int DeepestNesting = 16,
        MostFields = 1024,
        MostItems = 4096,
        LongestText = 4096,
        MostKnownKeys = 4096;

    // No place, time or amount of a game is larger. Its square is a number too, so sums and distances stay finite.
    const double LargestNumber = 1_000_000;

    /// <summary>Bytes before a frame's content: its length.</summary>
    public const int HeadSize = 4;

    /// <summary>
    /// One cache per thread, so no lock is needed. It has no initialiser because that would run on
    /// one thread only; KeyOf creates it on first use.
    /// </summary>
    [ThreadStatic]
    static Dictionary<ulong, string>? shortKeys;

    /// <summary>
    /// Throws OverflowException if a key takes more than 255 bytes in UTF-8 or an object or list
    /// has more than 65,535 entries.
    /// </summary>
    public static byte[] Write(string command, Fields fields)
    {
        var writer = new Writer(128);
        // The length is not known yet, so its four bytes are left free and filled in once the
        // content is complete.
        writer.Skip(HeadSize);
        writer.Key(command);
        writer.Object(fields);
        var frame = writer.ToArray();
        BinaryPrimitives.WriteInt32LittleEndian(frame, frame.Length - HeadSize);
        return frame;
    }

    /// <summary>Reads the content length from a frame's head. Throws <c>BrokenFrameException</c> if it is out of range.</summary>
    public static int ReadHead(ReadOnlySpan<byte> head)
    {
        int length = BinaryPrimitives.ReadInt32LittleEndian(head);
        return length is > 0 and <= LongestFrame ? length : throw new BrokenFrameException($"a length of {length}");
    }

    /// <summary>Reads the content of a frame, without its head.</summary>
    public static (string Command, Fields Fields) Read(ReadOnlySpan<byte> content)
    {
        var reader = new Reader(content);
        string command = reader.Key();
        var fields = reader.Object(0);
        // Leftover bytes mean that the length and the content disagree, so the frame is refused
        // rather than half understood.
        return reader.IsAtEnd ? (command, fields) : throw new BrokenFrameException("bytes after its end");
    }

    struct Writer(int room)
    {
        byte[] bytes = new byte[room];
        int at;

        /// <summary>
        /// Doesn't grow the array, so the count must fit in the initial room.
        /// </summary>
        public void Skip(int count) => at += count;

        public readonly byte[] ToArray() => bytes[..at];

        /// <summary>
        /// Reserves the next bytes and returns them for filling. Use the span before the next call:
        /// growing replaces the array, and an older span would then point into the abandoned one.
        /// </summary>
        Span<byte> Room(int count)
        {
            // At least doubling keeps repeated growth cheap, while the second operand covers a
            // single value larger than that: 128 bytes with 120 used and 500 wanted become 620.
            if (at + count > bytes.Length)
                Array.Resize(ref bytes, Math.Max(bytes.Length * 2, at + count));
            at += count;
            return bytes.AsSpan(at - count, count);
        }

        public void Key(string key)
        {
            // The prefix counts bytes, not characters, as the reader must know how many to take.
            int length = Encoding.UTF8.GetByteCount(key);
            Room(1)[0] = checked((byte)length);
            Encoding.UTF8.GetBytes(key, Room(length));
        }

        void Count(int count) => BinaryPrimitives.WriteUInt16LittleEndian(Room(2), checked((ushort)count));

        public void Object(Fields fields)
        {
            Count(fields.count);
            foreach (ref readonly var entry in fields.entries.AsSpan(0, fields.count))
            {
                Key(entry.Key);
                Value(entry.Kind, entry.Bits, entry.Value);
            }
        }

        void Value(FieldKind kind, long bits, object? value)
        {
            // The kind goes first, as it alone tells the reader how many bytes follow. NoText has
            // no case below: its kind byte is the whole value.
            Room(1)[0] = (byte)kind;
            switch (kind)
            {
                case FieldKind.Bool:
                    Room(1)[0] = (byte)bits;
                    break;
                // A float travels as its bit pattern, held in the low 32 bits, so both kinds share
                // one path. Doubles do the same with all 64 bits below.
                case FieldKind.Int or FieldKind.Float:
                    BinaryPrimitives.WriteInt32LittleEndian(Room(4), (int)bits);
                    break;
                case FieldKind.Long or FieldKind.Double:
                    BinaryPrimitives.WriteInt64LittleEndian(Room(8), bits);
                    break;
                case FieldKind.Text:
                    string text = (string)value!;
                    int length = Encoding.UTF8.GetByteCount(text);
                    BinaryPrimitives.WriteInt32LittleEndian(Room(4), length);
                    Encoding.UTF8.GetBytes(text, Room(length));
                    break;
                case FieldKind.Object:
                    Object((Fields)value!);
                    break;
                case FieldKind.List:
                    var list = (FieldList)value!;
                    Count(list.Count);
                    foreach (var item in list.items)
                        Value(item.Kind, item.Bits, item.Value);
                    break;
            }
        }
    }

    ref struct Reader(ReadOnlySpan<byte> bytes)
    {
        ReadOnlySpan<byte> rest = bytes;

        public readonly bool IsAtEnd => rest.IsEmpty;

        /// <summary>
        /// All reading goes through here, so this one check keeps every read within the content. It
        /// also catches negative lengths, which Text passes on.
        /// </summary>
        ReadOnlySpan<byte> Take(int count)
        {
            if (count < 0 || count > rest.Length)
                throw new BrokenFrameException("it ends too early");
            var taken = rest[..count];
            rest = rest[count..];
            return taken;
        }

        /// <summary>
        /// The inner call takes the length byte, the outer one that many bytes.
        /// </summary>
        public string Key() => KeyOf(Take(Take(1)[0]));

        /// <summary>
        /// Checks a count against the bytes that are left before anything is allocated for it. With
        /// a least size of 2, a count of 1000 needs 2000 more bytes, or the frame is refused.
        /// </summary>
        int Count(int leastSize)
        {
            int count = BinaryPrimitives.ReadUInt16LittleEndian(Take(2));
            return count * leastSize <= rest.Length ? count : throw new BrokenFrameException($"{count} values in {rest.Length} bytes");
        }

        public Fields Object(int depth)
        {
            // Objects and lists share one depth, which Value raises for each level. The outermost
            // object has depth 0, so 16 further levels fit; the limit keeps recursion from
            // exhausting the stack.
            if (depth > DeepestNesting)
                throw new BrokenFrameException("too many objects within objects");
            // The smallest field is an empty key, which is one length byte, plus a kind without
            // content.
            int count = Count(leastSize: 2);
            if (count > MostFields)
                throw new BrokenFrameException($"{count} fields in one object");
            var fields = new Fields(count);
            for (; count > 0; count--)
            {
                string key = Key();
                var (kind, bits, value) = Value(depth);
                fields.Append(key, kind, bits, value);
            }
            return fields;
        }

        (FieldKind, long, object?) Value(int depth)
        {
            var kind = (FieldKind)Take(1)[0];
            return kind switch
            {
                FieldKind.NoText => (kind, 0, null),
                FieldKind.Bool => (kind, Take(1)[0] != 0 ? 1 : 0, null),
                FieldKind.Int => (kind, BinaryPrimitives.ReadInt32LittleEndian(Take(4)), null),
                FieldKind.Long => (kind, BinaryPrimitives.ReadInt64LittleEndian(Take(8)), null),
                FieldKind.Float => (
                    kind,
                    BitConverter.SingleToInt32Bits((float)Number(BinaryPrimitives.ReadSingleLittleEndian(Take(4)))),
                    null
                ),
                FieldKind.Double => (kind, BitConverter.DoubleToInt64Bits(Number(BinaryPrimitives.ReadDoubleLittleEndian(Take(8)))), null),
                FieldKind.Text => (kind, 0, Text()),
                FieldKind.Object => (kind, 0, Object(depth + 1)),
                FieldKind.List => (kind, 0, List(depth + 1)),
                _ => throw new BrokenFrameException($"a value of kind {(byte)kind}"),
            };
        }

        // The nearest one that makes sense, as a wild number would soon be everywhere: in places, speeds and sizes.
        static double Number(double sent)
        {
            // False for NaN too, which therefore reaches the lines below and becomes 0. Infinities
            // are clamped like any other large number: 2,500,000 and positive infinity both become
            // 1,000,000.
            if (Math.Abs(sent) <= LargestNumber)
                return sent;
            Log.WarnOnce($"The other side sends numbers that are none, or beyond {LargestNumber}");
            return double.IsNaN(sent) ? 0 : Math.Clamp(sent, -LargestNumber, LargestNumber);
        }

        string Text()
        {
            // Only the upper limit is tested here; Take refuses a negative length.
            int length = BinaryPrimitives.ReadInt32LittleEndian(Take(4));
            return length <= LongestText
                ? Encoding.UTF8.GetString(Take(length))
                : throw new BrokenFrameException($"a text of {length} bytes");
        }

        FieldList List(int depth)
        {
            if (depth > DeepestNesting)
                throw new BrokenFrameException("too many lists within lists");
            // The smallest item is a lone kind byte.
            int count = Count(leastSize: 1);
            if (count > MostItems)
                throw new BrokenFrameException($"{count} items in one list");
            var list = new FieldList();
            for (; count > 0; count--)
            {
                var (kind, bits, value) = Value(depth);
                list.Add(kind, bits, value);
            }
            return list;
        }
    }

    // Short keys recur constantly: cache and intern them, so that they allocate nothing and compare to literals by reference.
    static string KeyOf(ReadOnlySpan<byte> bytes)
    {
        // Seven bytes and their length just fill the 64-bit code. A missing cache compares as
        // false here and is created below. Once the cache is over its limit, known keys are
        // decoded afresh as well.
        if (bytes.Length > 7 || shortKeys?.Count > MostKnownKeys)
            return Encoding.UTF8.GetString(bytes);
        // Putting the length in front keeps keys apart that differ only in leading zero bytes.
        // "hp" gives 0x026870: length 2, then 0x68 and 0x70.
        ulong code = (ulong)bytes.Length;
        foreach (byte one in bytes)
            code = code << 8 | one;
        // The reference points into the dictionary itself, so one lookup both finds and fills the
        // entry. It must be used before the dictionary changes again.
        ref string? known = ref CollectionsMarshal.GetValueRefOrAddDefault(shortKeys ??= [], code, out _);
        return known ??= string.Intern(Encoding.UTF8.GetString(bytes));
    }
}
