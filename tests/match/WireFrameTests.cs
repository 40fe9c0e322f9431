/*
 * Checks the binary format that client and server exchange: a head with the length, then a command
 * with its typed fields. Frames are written and read back to compare values and types, and then
 * oversized, damaged or random ones are read to see that they are refused in the one agreed way.
 * No connection is involved, only byte arrays.
 */
using System.Buffers.Binary;

namespace Tests;

public class WireFrameTests
{
    static readonly FieldList mixed = new FieldList().Add(1).Add("two").Add(3f).Add(new Fields().Put("x", 4L)).Add(new FieldList());

    /// <summary>
    /// Must stand below the list it contains, as static fields are set in the order of the text and
    /// the list would still be null otherwise.
    /// </summary>
    static readonly Fields everything = new Fields()
        .Put("i", int.MinValue)
        .Put("l", long.MaxValue)
        .Put("f", 0.1f)
        .Put("d", 0.1)
        .Put("b", true)
        .Put("text", "Łódź 🦀")
        .Put("none", (string?)null)
        .Put("a longer key than most", new Fields().Put("list", mixed));

    [Fact]
    public void What_is_sent_arrives_and_keeps_its_types()
    {
        byte[] frame = Frame.Write("command", everything);
        // The length in the head counts only what follows the head.
        Assert.Equal(frame.Length - Frame.HeadSize, Frame.ReadHead(frame));
        var (command, fields) = Frame.Read(frame.AsSpan(Frame.HeadSize));
        Assert.Equal(("command", everything.ToString()), (command, fields.ToString()));
        Assert.Equal((0.1f, "Łódź 🦀", null), (fields.Float("f"), fields.Text("text"), fields.Text("none")));

        // A missing number, truth value or text reads as its default, but a missing list throws,
        // as does a value of another type: even an int is not read as a float.
        Assert.Equal((0, 0f, false, null), (fields.Int("absent"), fields.Float("absent"), fields.Bool("absent"), fields.Text("absent")));
        Assert.Throws<FieldException>(() => fields.Float("i"));
        Assert.Throws<FieldException>(() => fields.Int("l"));
        Assert.Throws<FieldException>(() => fields.Text("b"));
        Assert.Throws<FieldException>(() => fields.List("absent"));
    }

    /// <summary>
    /// Reading limits numbers to a million either way and turns NaN into 0. So 1e30, which a float
    /// can hold, arrives as 1e6, whether it stands in a field or in a list.
    /// </summary>
    [Theory]
    [InlineData(-12.5, -12.5)]
    [InlineData(1e30, 1e6)]
    [InlineData(double.NegativeInfinity, -1e6)]
    [InlineData(double.NaN, 0)]
    public void A_number_that_leads_nowhere_is_read_as_the_nearest_one_that_makes_sense(double sent, double read)
    {
        byte[] frame = Frame.Write("c", new Fields().Put("d", sent).Put("f", (float)sent).Put("list", new FieldList().Add((float)sent)));
        var (_, fields) = Frame.Read(frame.AsSpan(Frame.HeadSize));
        Assert.Equal((read, (float)read, (float)read), (fields.Double("d"), fields.Float("f"), fields.List("list").Float(0)));
    }

    [Fact]
    public void Endless_texts_and_lists_are_refused()
    {
        var list = new FieldList();
        for (int i = 0; i < 5000; i++)
            list.Add(true);
        foreach (var fields in new Fields[] { new Fields().Put("text", new string('a', 5000)), new Fields().Put("list", list) })
            Assert.Throws<BrokenFrameException>(() => Frame.Read(Frame.Write("c", fields).AsSpan(Frame.HeadSize)));
    }

    // Whatever arrives is either read or refused; nothing else may happen, and nothing may take long or much memory.
    [Fact]
    public void Random_and_damaged_frames_are_read_or_refused()
    {
        // The fixed seed makes each run the same, so a failure can be repeated.
        var dice = new Random(5);
        byte[] good = Frame.Write("command", everything);
        int refused = 0;
        for (int i = 0; i < 200_000; i++)
        {
            byte[] bytes = [.. good];
            // Every fourth frame is pure noise of 1 to 199 bytes; the others are good ones with up
            // to four bytes overwritten.
            if (i % 4 == 0)
                dice.NextBytes(bytes = new byte[dice.Next(1, 200)]);
            else
                for (int damage = dice.Next(1, 5); damage > 0; damage--)
                    bytes[dice.Next(bytes.Length)] = (byte)dice.Next(256);
            // Every fifth is also cut short, but keeps at least one byte.
            if (i % 5 == 0)
                bytes = bytes[..dice.Next(1, bytes.Length + 1)];
            try
            {
                // A frame may be shorter than the head. Then reading starts at its last byte: with
                // 3 bytes at index 2, with 1 byte at index 0. Any exception but the one caught
                // below fails the test.
                Frame.Read(bytes.AsSpan(Math.Min(Frame.HeadSize, bytes.Length - 1)));
            }
            catch (BrokenFrameException)
            {
                refused++;
            }
        }
        // At least as many refusals as there are frames of noise, a quarter of 200,000, and at
        // least one frame that could be read.
        Assert.InRange(refused, 50_000, 199_999);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-1)]
    [InlineData(int.MaxValue)]
    [InlineData(Frame.LongestFrame + 1)]
    public void An_impossible_length_is_refused_before_anything_is_read(int length)
    {
        byte[] head = new byte[Frame.HeadSize];
        BinaryPrimitives.WriteInt32LittleEndian(head, length);
        // Only the head exists here. A reader reserves memory by this length, so it must be
        // refused before that.
        Assert.Throws<BrokenFrameException>(() => Frame.ReadHead(head));
    }
}
