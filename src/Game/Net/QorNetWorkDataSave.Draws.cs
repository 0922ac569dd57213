/*
 * Keeps replies about draws, redraws, line-ups and tickets in Run, chiefly in Run.SlotData. A
 * redraw has separate records for its run, its decision and its resumption, each holding the whole
 * reply. Draws that can finish a lesson or a feat pass the reply on to SaveTutorials and
 * SaveClearedAchievements.
 */
namespace Vantoria.Game.Net;

// Draws and tickets.
public partial class QorNetWorkDataSave
{
    internal void SaveSlotView(JsonTable reply)
    {
        LogParser(nameof(SaveSlotView));
        SaveOffers(reply);
    }

    internal void SaveSlotRun(JsonTable reply)
    {
        LogParser(nameof(SaveSlotRun));
        // In this reply "slot_data" is the outcome of a draw. In the replies that SaveOffers
        // reads, the same name holds the offers, so the two must not be swapped.
        reply.Read("slot_data", ref Run.SlotData.SlotResultData);
        SaveTutorials(reply);
        SaveClearedAchievements(reply);
    }

    internal void SaveSlotRedrawRun(JsonTable reply)
    {
        LogParser(nameof(SaveSlotRedrawRun));
        Run.SlotData.SlotRedrawRunData = reply;
        SaveTutorials(reply);
        SaveClearedAchievements(reply);
    }

    internal void SaveSlotRedrawDecide(JsonTable reply)
    {
        LogParser(nameof(SaveSlotRedrawDecide));
        Run.SlotData.SlotRedrawDecideData = reply;
        SaveClearedAchievements(reply);
    }

    internal void SaveSlotRedrawRedume(JsonTable reply)
    {
        LogParser(nameof(SaveSlotRedrawRedume));
        Run.SlotData.SlotRedrawRedumeData = reply;
    }

    /// <summary>A reply without rows says that the line-up has not changed.</summary>
    internal void SaveSlotLineup(JsonTable reply)
    {
        // Both fields are overwritten by every line-up reply. Null in the second, not an empty
        // list, marks the unchanged line-up.
        Run.TempSlotLineupInfoHash = reply.Text("hash");
        Run.TempSlotLineupInfo = reply.GetValueOrDefault("sli") as JsonList;
    }

    internal void SaveSlotRedrawLineup(JsonTable reply) => SaveSlotLineup(reply);

    internal void SaveTicketData(JsonTable reply)
    {
        if (reply.List("ticket_data") is { } tickets)
            Run.SlotData.SetTicketList(tickets);
    }

    static void SaveOffers(JsonTable reply)
    {
        // Also reached from the world map through SaveStageInfo. A missing member keeps the
        // present offers, but one that is there with null still goes to Init.
        if (reply.TryGetValue("slot_data", out var offers))
            Run.SlotData.Init(offers);
    }

    static void LogParser(string name) => QorLogManager.Instance.Alive()?.Log(name + "()");
}
