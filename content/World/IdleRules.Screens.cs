/*
 * Keeps the reasons why certain component classes for screens, menus and tools may go unused in
 * this world. It holds data only: List prints it along with the other lists of excuses, each
 * reason with the classes it covers. An entry is a claim about the world as it is now, so it has
 * to go once its class is put to use, and a class that falls idle for a new reason needs an entry
 * of its own.
 */
namespace Vantoria.Content.World;

// Components outside of battles that nobody ever meets.
internal static partial class IdleRules
{
    /// <summary>
    /// Each entry opens with the reason, worded to be read by people, and goes on with the classes
    /// it excuses. nameof gives the bare class name without its namespace, and it makes the
    /// compiler check the entry: when a class is removed or renamed elsewhere, the build stops here
    /// instead of leaving a stale text behind. For the same reason the spelling has to follow the
    /// type's own, as in QorTargetFrameRateContoroller and QorStageIconRemineTime. Naming a class
    /// here neither creates it nor counts as using it. A class that fits no reason belongs under a
    /// new one, not under the nearest.
    /// </summary>
    static readonly Excuses<string> screenParts = new()
    {
        {
            "developers try things out with them, in a scene of their own or by the command line", nameof(QorTitleDebugScene), nameof(SelectStagingServer),
            nameof(QorRecycleTest), nameof(QorAssetBundleCollectionTest), nameof(QorAvatarTest), nameof(CryptPlayerPrefsTest), nameof(DeviceInfoTest),
            nameof(QorEdgeTest), nameof(QorForceTest), nameof(QorInputTest), nameof(QorJitterTest), nameof(QorFPS), nameof(QorMemoryMonitor)
        },
        {
            "only what they hold is used: records, and the list of downloads", nameof(QorFriendStatusClass), nameof(QorItemEquipPrincessStatus),
            nameof(QorNPCWeaponClass), nameof(QorVersionInfoData)
        },
        { "other devices than those for which the game is made", nameof(IOSDeviceInfo), nameof(QorOpenUDID), nameof(QorTargetFrameRateContoroller) },
        {
            "earlier menus, whose doors the Bellhouse has now", nameof(QorStrategyScene), nameof(QorFriendMainScene), nameof(QorOtherCollection),
            nameof(QorOptionSlotSettingTop), nameof(QorTutorialsBase), nameof(QorAccountDialog)
        },
        { "an option that has its switch already, on another page", nameof(QorOptionEquipRecommendIntrusionBattleDeckSetting) },
        {
            "screens are laid out for both ways to hold the device, and fit themselves into the window", nameof(QorScreenAnchor),
            nameof(QorScreenRotationGridStretch), nameof(QorScreenRotationStretch2), nameof(QorScreenRotationUIGridStretch), nameof(WyxPanelStretch),
            nameof(QorPlaneFitHorizon), nameof(Qor2DCameraSpriteBillboard)
        },
        {
            "lists make only the rows that one sees, and are moved by one class for all of them", nameof(QorObjectRangeCheck),
            nameof(QorObjectRangeCheckController), nameof(QorTouchPanel), nameof(QorUIDragCamera), nameof(QorUIGridCustom), nameof(QorUITableCustom),
            nameof(QorAchievementListContentsPoolManager), nameof(QorPartyListMenuPoolManager), nameof(QorSlotRedrawResultItemPoolManager)
        },
        {
            "screens and effects start, hide and end their parts themselves", nameof(QorTimeActive), nameof(QorTimeDestructor), nameof(QorTimeInactive),
            nameof(QorTimeInstantiate), nameof(QorFadeOutEmitter), nameof(QorRecycleController), nameof(AutoDisabler), nameof(WyxSendTween),
            nameof(WyxTweenCollider), nameof(QorTweenColorRoot), nameof(QorDontDestroy), nameof(QorAutoPlayBgm)
        },
        {
            "windows and buttons have this built in", nameof(QorButtonOneClickConstrain), nameof(QorUtilCollider), nameof(QorDialogOkCancel),
            nameof(QorFadeBase), nameof(QorNumberAnimation), nameof(QorNeedCoin), nameof(UISlicedSpriteMirror4)
        },
        {
            "looks that figures, effects and landscapes here are painted with, or do without", nameof(QorDirectionMaterialSwitcher), nameof(QorRotationFlip),
            nameof(QorMaterialProxyProperty), nameof(QorTextureAdjust), nameof(QorUtilTweenRotateAround), nameof(QorUVScroll), nameof(QorUVScrollEx),
            nameof(QorTrailFadeout), nameof(QorTrailFadeoutAdd), nameof(QorXProjection), nameof(QorSummonGate), nameof(QorWeaponRendererChange),
            nameof(QorAvatarSkinDisabler), nameof(QorAvatarVariousNormalEquip), nameof(QorAvatarStatusViewParam)
        },
        { "hair, capes and tails swing in the clips of their figures", nameof(QorAvatarJoint) },
        { "trades have their own sign, for each of them", nameof(QorCharacterIcon) },
        { "planets have no stages that leave; the ship's clock on the isles shows the time of those that do", nameof(QorStageIconRemineTime) },
    };
}
