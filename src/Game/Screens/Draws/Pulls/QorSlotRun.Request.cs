using System.Collections;

namespace Vantoria.Game.Screens.Draws.Pulls;

// What the server is asked, and what its answer changes.
public partial class QorSlotRun
{
    /// <summary>Pays and draws at the bell that is shown; <see cref="serverError"/> tells whether it went well.</summary>
    internal IEnumerator sendSlot(int num) => throw new NotImplementedException();

    internal IEnumerator SendSlotRun(int slot_type, int slot_id, int repeat, int slot_btn) => throw new NotImplementedException();

    internal void FinSlotRun(ErrorCode eCode) => throw new NotImplementedException();

    /// <summary>Reads one thing of an answer and puts it among what the player owns.</summary>
    internal void CreateResultSlotItemData(JsonTable ht, bool isAdditional) => throw new NotImplementedException();

    /// <summary>The player's tickets and coins after a pull; what the answer leaves out stays.</summary>
    internal static void SaveCounts(JsonTable reply) => throw new NotImplementedException();

    /// <summary>How often the bell was rung, and what that promises.</summary>
    internal void UpdateSlotRunCount(bool isRedraw) => throw new NotImplementedException();

    /// <summary>What drawn things of a category call for: the help page that explains them, and the trades that they open.</summary>
    internal void NoteTransmigration(int category) => throw new NotImplementedException();
}
