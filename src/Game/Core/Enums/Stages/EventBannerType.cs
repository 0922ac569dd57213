namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Target kind of an event banner. Nothing uses it yet.</summary>
public enum EventBannerType
{
    Achievement = 0,
    LoginBonus = 1,
    ChallengeLimit = 2,
    ChallengeBeginner = 3,
    Slot = 4,
    PackageItem = 5,
    WebInBrowser = 6,
    WebOutBrowser = 7,
}
