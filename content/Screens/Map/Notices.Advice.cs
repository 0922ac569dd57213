/*
 * Builds what the map needs to recommend things for a stage: a controller on an object of its own
 * and three cards, one that lists things and two that ask a question. Advice keeps each on the
 * map, and the buttons call methods of their notice by name. Things makes the places for the first
 * card, without names as yet.
 */
namespace Vantoria.Content.Screens.Map;

// Recommendations for the chosen stage.
internal static partial class Notices
{
    /// <summary>
    /// Sets how many places Things makes, and so the length of notice.Things.
    /// </summary>
    const int ThingsInRow = 4;

    static void Advice(SceneObject o, QorStageSelectManager map)
    {
        map.EquipRecommendController = o.Child("Advice").With<QorEquipRecommendController>(advice => advice.sManager = map);
        map.EquipRecommendItemListPopUp = Notice<QorEquipRecommendItemListPopUp>(o, map, notice =>
            notice.Card(("Good to bring", "持っていくとよいもの"), card =>
            {
                notice.MessageLabel = card.Message("Text", "", 2);
                // Things is a lazy query, so the places come into being only as it is spread into
                // the list. Running it a second time would add another four children to the strip.
                notice.Things = [.. Things(card.Strip("Things", 128))];
                card.Buttons(notice, ("OK", Look.Go, "OK", nameof(notice.TapOkButton)));
                notice.NotificationCheck = Hide(card, notice, nameof(notice.TapNoticeCheckButton));
            }));
        map.EquipRecommendUseConfirmPopUp = Notice<QorEquipRecommendUseConfirmPopUp>(o, map, notice =>
            notice.Card(("Good to bring", "持っていくとよいもの"), card =>
            {
                notice.MessageLabel = card.Message("Text", "", 3);
                card.Buttons(notice, ("No", Look.Quiet, ("Not now", "今はいい"), nameof(notice.TapNoButton)),
                    ("Yes", Look.Go, ("Yes", "はい"), nameof(notice.TapOkButton)));
                notice.NotificationCheck = Hide(card, notice, nameof(notice.TapNoticeCheckButton));
            }));
        map.EquipRecommendDeckConfirmPopUp = Notice<QorEquipRecommendDeckConfirmPopUp>(o, map, notice =>
            notice.Card(("Which party?", "どのパーティー？"), card =>
            {
                notice.MessageLabel = card.Message("Text", "", 3);
                // The quiet button is an answer too: it keeps the present party.
                card.Buttons(notice, ("No", Look.Quiet, ("This one", "このまま"), nameof(notice.TapNoButton)),
                    ("Yes", Look.Go, ("Choose", "選ぶ"), nameof(notice.TapOkButton)));
                notice.NotificationCheck = Hide(card, notice, nameof(notice.TapNoticeCheckButton));
            }));
    }

    static IEnumerable<AdvisedThing> Things(SceneObject row) => Enumerable.Range(0, ThingsInRow).Select(i =>
        row.Child("Thing" + i).With<AdvisedThing>(thing =>
        {
            var o = thing.Object;
            thing.Icon = o.Child("Icon").At(0, 22, -4).Scaled(.8f, .8f).With<IconPlace>();
            thing.Face = o.Child("Face").At(0, 22).Portrait(78);
            // Icon, Face and Secret share the middle at 0, 22, and box and portrait are both 78 in
            // size, so a thing can change from one to another without moving.
            thing.Secret = o.Child("Secret").At(0, 22);
            thing.Secret.Box("slot", 0, 0, 78, 78);
            thing.Secret.Text("Text", "?", 0, 2, 44, Ink.Soft);
            // Hangs from its top edge, so longer names grow downwards. The box above ends at 22 -
            // 39 = -17, which leaves 7 units between them.
            thing.Caption = o.Text("Name", "", 0, -24, 18, Ink.Body, 112, 2, Pivot.Top);
        }));
}
