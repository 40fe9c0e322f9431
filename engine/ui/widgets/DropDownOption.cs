namespace Engine;

/// <summary>One entry of a <c>DropDown</c>.</summary>
public sealed record DropDownOption(string Text, Picture? Picture = null);
