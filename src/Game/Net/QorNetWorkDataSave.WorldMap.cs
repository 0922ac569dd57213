namespace Vantoria.Game.Net;

// The world map, its stages and helpers, and notices.
public partial class QorNetWorkDataSave
{
    internal void SaveStageInfo(JsonTable reply) => throw new NotImplementedException();

    internal void SaveStageDetail(JsonTable reply) => throw new NotImplementedException();

    internal void SaveHelperList(JsonTable reply) => throw new NotImplementedException();

    internal void SaveNewsList(JsonTable reply) => throw new NotImplementedException();

    internal void SaveAdminPopup(JsonTable reply) => throw new NotImplementedException();

    internal void SaveUserPopup(JsonTable reply) => throw new NotImplementedException();

    internal void SaveSNSPopUp(JsonTable reply) => throw new NotImplementedException();

    internal void SaveGetBanner(JsonTable reply) => throw new NotImplementedException();

    internal void StageReViewWrote(JsonTable reply) => throw new NotImplementedException();

    internal void SaveWorldMap(JsonTable reply) => throw new NotImplementedException();

    internal void SaveUrlSchemePresent(JsonTable reply) => throw new NotImplementedException();

    internal void SaveTicker(JsonTable reply) => throw new NotImplementedException();

    internal void SaveTips(JsonTable reply) => throw new NotImplementedException();

    internal void SaveCharacterMovie(JsonTable reply) => throw new NotImplementedException();

    internal void SaveGetEventStageLocalNotification(JsonTable reply) => throw new NotImplementedException();

    internal void SaveBuyCoinStage(JsonTable reply) => throw new NotImplementedException();

    internal void SaveStopCoinStage(JsonTable reply) => throw new NotImplementedException();

    internal void SaveGetBonusStageInfo(JsonTable reply) => throw new NotImplementedException();

    internal void SaveGetSSSFriendBonus(JsonTable reply) => throw new NotImplementedException();

    internal void SaveClearhelper(JsonTable reply) => throw new NotImplementedException();

    internal void SaveMejpsh(JsonTable reply) => throw new NotImplementedException();

    internal void SaveCollection(JsonTable reply) => throw new NotImplementedException();
}
