namespace Vantoria.Game.Net;

// Members, decks, equipment and items.
public partial class QorNetWorkDataSave
{
    internal void SaveChangeUserEquip(JsonTable reply) => throw new NotImplementedException();

    internal void SaveHireNPC(JsonTable reply) => throw new NotImplementedException();

    internal void SaveLearnSkill(JsonTable reply) => throw new NotImplementedException();

    internal void SaveSellItem(JsonTable reply) => throw new NotImplementedException();

    internal void SaveUpgradeResultData(JsonTable reply) => throw new NotImplementedException();

    internal void SaveUserDeck(JsonTable reply) => throw new NotImplementedException();

    internal void SaveChangeCurrentDeck(JsonTable reply) => throw new NotImplementedException();

    internal void SaveChangeNPCFormation(JsonTable reply) => throw new NotImplementedException();

    internal void SaveMixedResultData(JsonTable reply) => throw new NotImplementedException();

    internal void SaveExtensionDeck(JsonTable reply) => throw new NotImplementedException();

    internal void SaveStartSearch(JsonTable reply) => throw new NotImplementedException();

    internal void SaveResultSearch(JsonTable reply) => throw new NotImplementedException();

    internal void SaveGetSearchInfo(JsonTable reply) => throw new NotImplementedException();

    internal void SaveGEvolutionSupporter(JsonTable reply) => throw new NotImplementedException();

    internal void SaveMemberPlusOne(JsonTable reply) => throw new NotImplementedException();

    internal void SaveBlacksmith(JsonTable reply) => throw new NotImplementedException();

    internal void SaveBlacksmithInfo(JsonTable reply) => throw new NotImplementedException();
}
