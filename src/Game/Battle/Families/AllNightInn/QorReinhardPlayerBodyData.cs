namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>The tools against the wall, weapons of this body. All of it wears out.</summary>
public partial class QorReinhardPlayerBodyData : Component
{
    /// <summary>A broken tool is so much shorter.</summary>
    const float Rest = .6f;

    public List<ReinhardWeaponData> reinhardWeaponDataLists = [];

    /// <summary>Rarity of a tool; each rarity has one tool.</summary>
    public enum WeaponRareType
    {
        None = 0,
        Common = 1,
        UnCommon = 2,
        Rare = 3,
    }

    public class ReinhardWeaponData
    {
        public WeaponRareType weaponRareType;

        /// <summary>Weight of this tool in the draw, as a share of the sum of all weights.</summary>
        public int pickUpRate;

        /// <summary>Blows until it breaks.</summary>
        public int weaponDurability;

        /// <summary>Percent of its user's strength.</summary>
        public int powerRate = 100;

        /// <summary>Model of the weapon.</summary>
        public Renderer? weaponRenderer;

        /// <summary>Materials of a new, a worn and a broken tool.</summary>
        public Material[] weaponMaterials = [];
    }

    internal ReinhardWeaponData? Find(WeaponRareType rareType) => reinhardWeaponDataLists.Find(tool => tool.weaponRareType == rareType);

    /// <summary>Draws one of the tools by their weights.</summary>
    internal ReinhardWeaponData? PickUpWeapon()
    {
        var left = Rand.Range(0, Math.Max(reinhardWeaponDataLists.Sum(tool => tool.pickUpRate), 1));
        return reinhardWeaponDataLists.Find(tool => (left -= tool.pickUpRate) < 0);
    }

    /// <param name="held">Null for empty hands.</param>
    /// <param name="durability">Left of it.</param>
    internal void Show(ReinhardWeaponData? held, int durability)
    {
        foreach (var tool in reinhardWeaponDataLists)
        {
            if (tool.weaponRenderer.Alive() is not { } model)
                continue;
            model.Object.SetActive(tool == held);
            if (tool != held)
                continue;
            model.Transform.LocalScale = new(1, durability > 0 ? 1 : Rest, 1);
            var wear = durability == 0 ? 2 : durability * 2 <= tool.weaponDurability ? 1 : 0;
            if (wear < tool.weaponMaterials.Length)
                model.SharedMaterial = tool.weaponMaterials[wear];
        }
    }
}
