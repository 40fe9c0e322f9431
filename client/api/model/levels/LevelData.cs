/*
 * Carries the part of a level that can be edited, in nullable fields. It has no key or version id,
 * so it doesn't say which level it belongs to.
 */
namespace Quorvale.Api.Model;

// The editable fields of a level.
public class LevelData : ApiRecord
{
    public string? Title { get; set; }
    public string? Description { get; set; }
    public double? TowerScalingFactor { get; set; }
    public double? MinionScalingFactor { get; set; }
    public bool? IsSingleLane { get; set; }
    public int? NumLegends { get; set; }
    public bool? IsSandbox { get; set; }
}
