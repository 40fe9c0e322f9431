namespace Engine;

/// <summary>The type of a field's value; also its tag on the wire.</summary>
public enum FieldKind : byte
{
    NoText,
    Bool,
    Int,
    Long,
    Float,
    Double,
    Text,
    Object,
    List,
}
