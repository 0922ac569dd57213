namespace Vantoria.Game.Data.Player;

/// <summary>A guest's bonus with the weapon that is made for them: one row of the special skills.</summary>
/// <param name="powerUpRate">Percent.</param>
public partial class QorSpecialSkillData(
    int jobId, int itemWeaponId, int powerUpRate, string skillPreviewType, string skillIconName, int textIdForRSS, int weaponModelType,
    int attribute, int plusCapMin)
{
    public int JobId { get; set; } = jobId;
    public int ItemWeaponId { get; set; } = itemWeaponId;

    /// <summary>The same weapon for the player who has taken up the trade; 0 where he carries the member's.</summary>
    public int PlayersWeaponId { get; init; }

    /// <summary>Multiplies attack, defence and hit points.</summary>
    public float PowerUpRate { get; set; } = powerUpRate * 0.01f;

    /// <summary>"B" for a preview of its own.</summary>
    public string SkillPreviewType { get; set; } = skillPreviewType;

    public string SkillIconName { get; set; } = skillIconName;
    public int TextIdForRSS { get; set; } = textIdForRSS;

    /// <summary>0 for none.</summary>
    public int WeaponModelType { get; set; } = weaponModelType;

    public int Attribute { get; set; } = attribute;
}
