/*
 * Finds out by reflection what a type refers to, reading the instructions of its methods as well
 * as its declarations. Of gathers the types and takes them apart with Parts. For method bodies it
 * relies on UsedBy, which resolves the tokens that Tokens picks out of the bytes. HouseTests also
 * calls Methods and UsedBy directly to follow calls from method to method.
 */
using System.Reflection;
using System.Reflection.Emit;

namespace Tests;

// The types that a type uses: what it derives from, its members' signatures and all that its methods touch.
// A constant leaves no trace, because the compiler copies its value.
static class UsedTypes
{
    /// <summary>
    /// DeclaredOnly leaves inherited members to the type that declares them.
    /// </summary>
    const BindingFlags Own =
        BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Keyed by the signed 16-bit value, in which two-byte codes start with 0xFE. Tokens must cast
    /// to short in the same way or it would miss them.
    /// </summary>
    static readonly Dictionary<short, OpCode> codes = typeof(OpCodes)
        .GetFields()
        .Select(field => (OpCode)field.GetValue(null)!)
        .ToDictionary(code => code.Value);

    public static IEnumerable<Type> Of(Type type)
    {
        var methods = Methods(type);
        IEnumerable<Type?> used =
        [
            type.BaseType,
            .. type.GetInterfaces(),
            .. type.GetFields(Own).Select(field => field.FieldType),
            .. methods.SelectMany(InSignature),
            .. methods.SelectMany(InBody),
        ];
        // OfType drops the nulls, such as the base type of an interface. The second Distinct is
        // needed because different types share parts: List<int> and List<string> both give List<>.
        return used.OfType<Type>().Distinct().SelectMany(Parts).Distinct();
    }

    public static MethodBase[] Methods(Type type) => [.. type.GetMethods(Own), .. type.GetConstructors(Own)];

    /// <summary>
    /// A constructor has no return type and adds a null, which Of drops.
    /// </summary>
    static IEnumerable<Type?> InSignature(MethodBase method) =>
        method.GetParameters().Select(parameter => parameter.ParameterType).Append((method as MethodInfo)?.ReturnType);

    static IEnumerable<Type?> InBody(MethodBase method)
    {
        // Abstract and interface methods without a default have no body.
        if (method.GetMethodBody() is not { } body)
            yield break;
        foreach (var local in body.LocalVariables)
            yield return local.LocalType;
        foreach (var member in UsedBy(method))
        {
            yield return member as Type ?? member.DeclaringType;
            // Type arguments of a generic method aren't part of its declaring type: in
            // Find<Camera>() this is where Camera comes out.
            if (member is MethodInfo { IsGenericMethod: true } generic)
                foreach (var argument in generic.GetGenericArguments())
                    yield return argument;
        }
    }

    // The types, methods and fields in a method's instructions.
    public static IEnumerable<MemberInfo> UsedBy(MethodBase method)
    {
        // Inside generic code a token may mean T, which can't be resolved without these arguments.
        // Constructors don't support GetGenericArguments, so IsGenericMethod is asked first.
        var typeArguments = method.DeclaringType!.GetGenericArguments();
        var methodArguments = method.IsGenericMethod ? method.GetGenericArguments() : null;
        return Tokens(method.GetMethodBody()?.GetILAsByteArray() ?? [])
            .Select(token => method.Module.ResolveMember(token, typeArguments, methodArguments)!);
    }

    // The metadata tokens of the types, methods and fields in a method's instructions.
    static IEnumerable<int> Tokens(byte[] code)
    {
        // Each step must skip exactly one instruction with its operand, otherwise operand bytes
        // would be read as instructions.
        for (int at = 0; at < code.Length; )
        {
            // For a two-byte code ++at moves on to the second byte, so the at++ below leaves
            // either kind behind.
            var instruction = codes[code[at] == 0xFE ? (short)(0xFE00 | code[++at]) : code[at]];
            at++;
            if (
                instruction.OperandType
                is OperandType.InlineType
                    or OperandType.InlineMethod
                    or OperandType.InlineField
                    or OperandType.InlineTok
            )
                yield return BitConverter.ToInt32(code, at);
            // A switch holds a count and then that many targets of 4 bytes: three cases take 4 + 4
            // * 3 = 16 bytes. The default of 4 covers tokens, long branches, 32-bit integers and
            // 32-bit floats.
            at += instruction.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, at),
                _ => 4,
            };
        }
    }

    // List<Unit[]> is made of List<> and Unit.
    static IEnumerable<Type> Parts(Type type) =>
        type.HasElementType ? Parts(type.GetElementType()!)
        : type.IsGenericType ? [type.GetGenericTypeDefinition(), .. type.GetGenericArguments().SelectMany(Parts)]
        : [type];
}
