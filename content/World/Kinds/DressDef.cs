namespace Vantoria.Content.World.Kinds;

/// <summary>A dress of the bell-warden, one of her accessories, or an accessory of the player. Its category says which.</summary>
/// <param name="Power0">Value of the main effect at item level 0.</param>
/// <param name="Look">Shape and colours of the generated model and icon.</param>
/// <param name="Skill">The order that the warden can give in a fine dress.</param>
internal sealed record DressDef(int Id, Words Name, int Rank, DressEffect Main, int Power0, float PowerStep,
                                DressSubEffect Sub, int SubValue, string Look, Words? Skill = null, int Helper = 0)
{
    /// <summary>The helper was hushed, and hides in a ball of wool until that touches something.</summary>
    public bool IsHelperHushed { get; init; }

    public Tone Tone { get; init; } = Tone.Usual;

    /// <summary>A second effect: its value at level 0, and the step for each level.</summary>
    public (DressEffect Effect, int Power0, float Step) Second { get; init; }

    /// <summary>Dresses, without accessories.</summary>
    public bool IsDress => Item.Category == (int)ItemCategory.PRINCESS;

    /// <summary>Of a finest dress.</summary>
    public DreamDef? Dream { get; init; }

    /// <summary>Dresses of the highest rank have an effect on the whole party in place of a summoned unit.</summary>
    public bool HasDream => Dream != null;

    /// <summary>An accessory of the bell-warden.</summary>
    public bool IsGoods => (ItemCategory)Item.Category is >= ItemCategory.PRINCESS_ACCSE_HAND and <= ItemCategory.PRINCESS_ACCSE_INST;

    /// <summary>A picture that tells how much the other effect is worth; the finest dresses do most.</summary>
    public string Extra => Sub == 0 ? "" : ExtraSprite(Math.Clamp(Rank - 1, 1, 3));

    public ItemDef Item => new(Id, Name, Rank, Power0, PowerStep, Look);

    /// <param name="size">1 to 3; the game knows by it how wide the picture is.</param>
    public static string ExtraSprite(int size) => "dress_extra" + size;
}
