namespace Vantoria.Game.Figures.Wearing;

/// <summary>Other looks of a weapon, which its unit puts in place of the first material. For whoever builds templates; none uses it so far.</summary>
public class QorWeaponRendererChange : Component
{
    public List<Material> weaponMaterials = [];
}
