/*
 * Chooses revivals and skill names by whether the special weapon is equipped, and keeps the
 * avatar's body particles in step with fades and hit stops. The weapon is checked anew at each
 * request, so nothing here has to be refreshed when it changes. The particle overrides run the
 * base step first and do nothing more without an avatar.
 */
namespace Vantoria.Game.Battle.Families.Neighbours;

/// <summary>Garnet: Falls, changes the mask, and was never down.</summary>
public partial class QorKabukimonoPlayerBattleController : QorEvolvedPlayerBattleController
{
    /// <summary>With the weapon that is made for it, toward the left.</summary>
    public string[] specialWeaponLeftNormalSkillNames = [];

    public KabukimonoReviveSystem kabukimonoReviveSystem = new();

    public EquippedKabukimonoReviveSystem equippedKabukimonoReviveSystem = new();

    ReviveSystem Lives => IsEquippedSpecialWeapon() ? equippedKabukimonoReviveSystem : kabukimonoReviveSystem;

    public override QorReviveController GetReviveController() => Lives.ReviveController;

    /// <summary>
    /// A missing or empty entry for the left falls back to the base name.
    /// </summary>
    public override string? GetNormalSkillName(int index) =>
        IsEquippedSpecialWeapon() && !CheckRightDirection() && specialWeaponLeftNormalSkillNames.ElementAtOrDefault(index) is { Length: > 0 } left
            ? left : base.GetNormalSkillName(index);

    /// <summary>Particles of her masks fade together with her.</summary>
    public override void SetAlphaAnimation(float alpha, float animeTime, bool no2)
    {
        base.SetAlphaAnimation(alpha, animeTime, no2);
        if (GetAvatar()?.GetAvatarBody() is not { } body)
            return;
        // The target alpha decides at once, without waiting for animeTime: 0.3 turns emission on,
        // 0 turns it off and clears the particles.
        if (alpha > 0)
        {
            body.EmissonOnBodyParticle();
            return;
        }
        body.EmissonOffBodyParticle();
        body.ClearBodyParticle();
    }

    public override void NotifyStartHitStop()
    {
        base.NotifyStartHitStop();
        GetAvatar()?.PauseBodyParticle();
    }

    public override void NotifyEndHitStop()
    {
        base.NotifyEndHitStop();
        GetAvatar()?.PlayBodyParticle();
    }
}
