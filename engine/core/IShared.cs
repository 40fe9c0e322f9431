namespace Engine;

/// <summary>Marks assets that clones share instead of copying: pictures, sounds, rig models.</summary>
public interface IShared;
