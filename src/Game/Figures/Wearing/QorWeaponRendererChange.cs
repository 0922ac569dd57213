namespace Vantoria.Game.Figures.Wearing;

/// <summary>Other looks of a weapon, which its unit puts in place of the first material. For template authors; no template uses it yet.</summary>
public class QorWeaponRendererChange : Component
{
    public List<Material> weaponMaterials = [];
}
