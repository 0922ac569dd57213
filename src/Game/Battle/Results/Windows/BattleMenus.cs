using System.Diagnostics.CodeAnalysis;
using System.Net.NetworkInformation;

namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>Conditions under which a window of the battle reacts to a key.</summary>
internal static class BattleMenus
{
    /// <summary>A pop-up lies over the battle.</summary>
    public static bool IsMaskOpen => QorMaskManager.Instance.Alive()?.CheckMaskVisible(QorMaskManager.MaskType.PopUpMask) == true;

    /// <summary>Neither a pop-up nor a fade nor the start of the battle holds the keys.</summary>
    public static bool AreFree([NotNullWhen(true)] QorBattleManager? battle) =>
        battle.Alive() is { battleState: not (QorBattleManager.BattleState.None or QorBattleManager.BattleState.Init) }
        && QorPopUpManager.Instance?.CheckDrawPopUp() != true && QorFadeSingleton.Instance is not { isFade: true };

    /// <summary>A hunt together with others cannot be left without telling them.</summary>
    public static bool IsCutOffFromHunt =>
        QorDynamicStatusManager.Instance.subjugationData.IsSubjugation() && !NetworkInterface.GetIsNetworkAvailable();

    public static void PlaySe(string name) => QorSoundManager2.Instance.Alive()?.PlayAssetSe(name, 1, 1);

    /// <summary>A button that cannot be used wears a cross in place of its touch area.</summary>
    public static void Allow(bool sw, SceneObject? cross, Collider? button)
    {
        cross.Alive()?.SetActiveTree(!sw);
        button.Alive()?.Object.SetActive(sw);
    }
}
