/*
 * Holds what the game explains to the player: an array of helps, each with a number, a title, a
 * mark for the list, a speaker and pages in English and Japanese. HelpRows walks the array and
 * makes table rows of it, with text numbers derived from the number of the help. Pages that are
 * told in two helps are fields of their own and are put into both. Some limits are read from the
 * game's rules while the array is built, so that those texts follow the rules. All of it is built
 * once by static initializers, in the order in which they are written.
 */
using static Vantoria.Content.World.Kinds.HelpPicture;

namespace Vantoria.Content.World;

/// <summary>
/// The number of a help has to be unique, because its texts are numbered from it. Some constants
/// serve as a base, too: the two helps after Companions are Companions + 1 and Companions + 2, that
/// is 16 and 17, right below Parties at 18. With Companions at 16 instead of 15, two helps would
/// have the number 18. Helps from 1001 up are all unlisted. The constants also hide equal short
/// names that the static import brings in: a picture called Bells, for instance, would have to be
/// written HelpPicture.Bells in this class.
/// </summary>
internal static class Helps
{
    /// <summary>
    /// The help behind the buttons of the party check, of the companions' list, of the bunk room, of the bell loft, of the kitchen, of the Other menu
    /// and of the medal house.
    /// </summary>
    public const int Dresses = 10, Companions = 15, Parties = 18, Bells = 20, Kitchen = 23, OtherMenu = 33, MedalHouse = 77;

    /// <summary>
    /// Who speaks, as a number that each help carries. Oriane has 0 and is not in Speakers, so the
    /// others stand one place earlier in that array than their number says: Sorrel is 3 here and
    /// Speakers[2] there, Ember 5 and Speakers[4]. Whatever looks up a name by this number has to
    /// take Oriane out first and then subtract one. Both lists must keep the same order, and the
    /// compiler does not notice when only one of them is changed. A new speaker fits in at the end
    /// of both, with number 6 and as Speakers[5].
    /// </summary>
    const int Oriane = 0, Tam = 1, Odo = 2, Sorrel = 3, Quill = 4, Ember = 5;

    /// <summary>The companions who explain things, beside the princess.</summary>
    public static readonly string[] Speakers = ["Tam", "Odo", "Sorrel", "Quill", "Ember"];

    /// <summary>Has the limits as the game sets them.</summary>
    static readonly QorDynamicStatusManager rules = new();

    /// <summary>Also told by itself, when the first button of this kind lights up.</summary>
    static readonly HelpPage oneMoreSkill = new(MoreSkill,
        "Some companions have one more skill. Once they stand in the field, the button with the three figures lights up: tap it!",
        "技をもう一つもつ仲間もいます。飛び出したあと、三人のしるしのボタンが光ったらタップしましょう！");

    // Told by themselves when their time has come, and listed for whoever looks them up later.
    static readonly HelpPage ring = new(HelpPicture.Planets, "Turn the ring with your finger. The planet in front is the one where we land.",
        "指で輪をまわしましょう。手前に来た惑星に降ります。");
    /// <summary>
    /// Second page of help 86, after the ring, and the only page of 1107, so it has to make sense
    /// without the page before it. Like the other shared pages it must stand above All: static
    /// fields are filled from top to bottom, and an array further up would take the page before it
    /// has been filled, without a word from the compiler. The same goes for rules, whose limits All
    /// reads for helps 16 and 17: it has to be created before the array asks for them.
    /// </summary>
    static readonly HelpPage honey = new(HelpPicture.Planets, "What we win up there is honey. Enough of it opens the planet's honey chamber for an hour, and buys prizes.",
        "あちらで手に入るのは、蜜です。たくさん集めると蜜の間が一時間開き、景品とも替えられます。");
    /// <summary>
    /// First page of both 85 and 1114, and finds comes right after it in each. That order has to
    /// stay, since finds speaks of the isles only as “They”. The heading “Events” is quoted inside
    /// the sentence, as 「イベント」 in the Japanese one, and help 85 has the same word for its title. If
    /// the game calls that screen something else one day, the title and both sentences have to
    /// change together.
    /// </summary>
    static readonly HelpPage visitors = new(Isles, "The wind carries small isles past the quay. Under “Events” you see how long they stay.",
        "風が小さな島を港へ運んできます。いつまでいるかは「イベント」でわかります。");
    /// <summary>
    /// Does not say what is worth a visit, so it reads right only straight after visitors, as in 85
    /// and 1114. In 1114 the page that follows tells how to use such a find, with level 60 typed
    /// into the sentence. Help 17 gets its level in another way: Words.Around puts
    /// rules.NPCEquipChangeLevel in the place of {0}, in English and in Japanese. A number that is
    /// typed in stays as it is when a rule changes, and has to be changed by hand in both
    /// languages.
    /// </summary>
    static readonly HelpPage finds = new(Awakened, "They are worth a visit: what you find there awakens your companions.", "寄ってみて！見つかるものが、仲間を目覚めさせてくれます。");
    /// <summary>
    /// Third page of 85 and the only page of 1038; it names its subject itself, so unlike finds it
    /// can stand alone. Sharing the field shares the wording, not the text number: HelpRows writes
    /// this page once as 853 and once as 10381. Each shared page stands in one listed help (81, 85
    /// or 86) and in one unlisted help from 1001 up. Whoever adds another should put it into both
    /// kinds, or the player could not look it up in the list afterwards.
    /// </summary>
    static readonly HelpPage kites = new(Kites, "Where a kite flies, something is better than usual today. Tap it, and it tells you what.",
        "凧があがっている島では、今日だけいいことがあります。タップすると、何なのかわかります。");

    /// <summary>In the order in which "how to play" lists them: who opens it in a battle asks about battles.</summary>
    public static readonly HelpDef[] All =
    [
        new(80, ("Kicking", "キック"), true, Tam,
        [
            new(Kick, "Grab a companion, pull back and let go. It flies the other way.", "仲間をつかんで引っぱり、はなします。反対へ飛んでいきます。"),
            new(FullPull, "The farther you pull, the harder it flies. Pull to the edge of the ring for a full kick.", "長く引くほど強く飛びます。輪の端まで引けば全力です。"),
            new(InFlight, "Tap anywhere while a companion flies: its skill starts right there. Beside a foe it hurts most.",
                "飛んでいるあいだに画面をタップすると、その場で技が出ます。敵のそばがいちばん効きます。"),
            new(Walls, "Walls send it back. Use them to reach foes who hide.", "壁ではね返ります。隠れた敵にも届きます。"),
            new(Kick, "The dotted line shows the way. Beyond rank 1 of the first isle it takes a navigation ticket: tick its box before you leave.", "点の列は、キックの道すじです。はじめの島のランク1のほかは、道しるべチケットを使います。出発前に印をつけましょう。"),
        ]),
        new(81, ("Friends on the way", "途中の仲間"), true, Ember,
        [
            new(Together, "Whoever has flown stays in the field and strikes again after each kick.", "飛んだ仲間は場に残り、キックのたびにまた攻撃します。"),
            oneMoreSkill,
            new(Kick, "After that its gauge is empty. Each kick fills it again, also in the next wave.", "使うとゲージは空になります。キックするたびにたまり、次のウェーブでも続きます。"),
        ]),
        new(82, ("Waves and missions", "ウェーブとミッション"), true, Odo,
        [
            new(Waves, "Clear every wave to win the stage.", "すべてのウェーブを片づければ勝ちです。"),
            new(Missions, "Each rank of a stage has three missions. Do all three, in one battle or several, and win its prize.", "どのランクにもミッションが三つ。一度の戦いでなくても、すべて果たせばごほうびがもらえます。"),
            new(Treasure, "On some isles that come and go foes may drop old boxes with rare materials, but only if you take the right companions or things along. Before the battle you are told which.",
                "来ては去る島では、敵が古い箱を落とすことも。中はめずらしい素材です。決まった仲間や物がいるときだけで、どれがいるかは戦いの前にわかります。"),
        ]),
        new(83, ("Wood, flame, water", "木と炎と水"), true, Ember,
        [
            new(Attributes, "From rank 6 on, and where a kite says so, attributes count: wood beats flame, flame beats water, water beats wood.", "ランク6からと、凧が知らせる島では、属性がものを言います。木は炎に、炎は水に、水は木に強いです。"),
            new(Numbers, "The number of a strong hit flies up in gold. That of a weak one sinks and turns grey.", "有利なら、数字が金色に高く上がります。不利なら、灰色に沈みます。"),
            new(Party, "From rank 6 on whoever falls stays down until the battle ends. Choose well who comes along!", "ランク6からは、倒れた仲間は戦いが終わるまで戻りません。だれと行くか、よく考えて！"),
        ]),
        new(84, ("Words of battle", "戦いのことば"), true, Odo,
        [
            new(Recoil, "Recoil damage: some foes throw a blow back at whoever strikes them. Soft dresses and goods lessen it.",
                "はね返りダメージ：打った力を、そのまま返してくる敵がいます。やわらかな衣装や小物で減らせます。"),
            new(Call, "Oriane's skill: in some dresses she can call for help. Each kick brings it closer; tap her button when it is lit.",
                "鐘守の技：オリアンが助けを呼べる衣装があります。キックするたびに近づくので、ボタンが光ったらタップしましょう。"),
            new(Signs, "Signs beside a foe's bar: a star with a cut weakens critical hits, a percent sign weakens blows that take a share of its HP.",
                "敵のバーの横のしるし：切れ目の入った星なら、クリティカルが効きにくい敵です。％なら、HPを割合で減らす攻撃が効きにくいです。"),
        ]),

        new(85, ("Events", "イベント"), true, Oriane, [visitors, finds, kites]),
        new(86, ("The six planets", "六つの惑星"), true, Oriane,
        [
            ring, honey,
            new(Missions, "Stages up there want something of their own: few kicks, an attack between two numbers, or small tasks. That brings more honey.",
                "あちらのステージには、求めるものがあります。少ないキック、二つの数字のあいだの攻撃、小さな課題。かなえると蜜が増えます。"),
        ]),

        new(1, ("The map and its menu", "地図とメニュー"), false, Oriane,
        [
            new(Isles, "Each mark on the path is a stage. Tap one and choose how hard it should be.", "道のしるしがステージです。タップして、ランクを選びましょう。"),
            new(Party, "The menu leads to all rooms: form your party, train it, and dress it there.", "メニューから、どの部屋へも行けます。仲間を選び、育て、着替えさせましょう。"),
            new(NextIsle, "Swipe the map aside to see the other isles. New ones open as you win.", "地図をはらうと、ほかの島が見えます。勝てば新しい島への道が開きます。"),
        ]),
        new(2, ("The dressing loft", "衣装部屋"), false, Oriane,
        [
            new(Wardrobe, "Three pages: one for you, one for me, and one for your pet. Tap what hangs on a hook to change it.",
                "あなたと、わたしと、ペットのページがあります。かかっているものをタップすると、替えられます。"),
            new(Forge, "Your weapon is your trade. Its skill can be learned here, level by level.", "武器が職を決めます。その技は、ここで一段ずつ習えます。"),
        ]),
        new(3, ("Weapons", "武器"), true, Odo,
        [
            new(Forge, "Your weapon is your trade: change it and you fight in another way.", "武器が、あなたの職を決めます。持ち替えると、戦い方も変わります。"),
        ]),
        new(4, ("Better weapons", "武器の強化"), true, Odo,
        [
            new(Jar, "First a weapon has to learn, in battles or out of your jar. When its experience is full, it can be improved.",
                "まずは経験値です。戦うか、びんから注いで、いっぱいになると強化できます。"),
            new(Forge, "From four stars on it takes whetstones, too. Keep the rare ones for weapons that you like.",
                "星四つからは、砥石もいります。めずらしい砥石は、お気に入りの武器にとっておきましょう。"),
        ]),
        new(5, ("Accessories", "アクセサリー"), false, Sorrel,
        [
            new(Accessories, "You wear one accessory. It makes you sturdier and helps the whole party: below its name you read how.", "アクセサリーは一つつけられます。あなたのHPが増え、みんなの助けにもなります。効果は名前の下にあります。"),
        ]),
        new(6, ("Better accessories", "アクセサリーの強化"), false, Odo,
        [
            new(Accessories, "Stones for accessories fill the gauge. So do other accessories; one of each stays with you.",
                "アクセサリー用の石でゲージがたまります。ほかのアクセサリーも使えますが、どれも一つは手元に残ります。"),
        ]),
        new(7, ("Skills", "技"), true, Ember,
        [
            new(InFlight, "Coins teach you the next level of a trade's skill.", "コインで、職の技を次のレベルまで習えます。"),
        ]),
        new(9, ("Changing dresses", "着替え"), false, Oriane,
        [
            new(Wardrobe, "Tap a dress and I try it on. What it does for the party is written beside it.", "衣装をタップすると着てみせます。みんなへの効果は、そばに書いてあります。"),
        ]),
        new(Dresses, ("Dresses", "衣装"), true, Oriane,
        [
            new(Party, "My dress works for the whole party.", "わたしの衣装は、みんなに効きます。"),
            new(Wardrobe, "Fine dresses have a second effect. Tap one to read about it.", "よい衣装には二つ目の効果があります。タップすると説明が出ます。"),
            new(Forge, "On the anvil, dresses that I don't wear make another one better.", "金床では、着ない衣装でほかの衣装を強くできます。"),
        ]),
        new(11, ("Goods", "小物"), false, Oriane,
        [
            new(Goods, "I wear two of these beside my dress. The first one helps the party, the second is only for show.",
                "衣装のほかに、小物を二つまで装備できます。みんなの助けになるのは一つ目で、二つ目は飾りです。"),
        ]),
        new(12, ("Better goods", "小物の強化"), false, Odo,
        [
            new(Goods, "All goods suit each other: what you don't wear makes the others better.", "小物どうしなら、どれでも素材になります。使わない小物で、ほかの小物を強くできます。"),
        ]),
        new(Companions, ("Raising companions", "仲間を育てる"), true, Tam,
        [
            new(Party, "Tap one of us for training. A bell marks those who ride with you.", "育てたい仲間をタップしましょう。いっしょに行く仲間には、鐘のしるしがあります。"),
        ]),
        new(Companions + 1, ("The rope", "なわのぼり"), false, Tam,
        [
            new(Rope, "Pull the rope down to the level that you want, and pay for all of it at once.", "なわを下へ引いて目当てのレベルを選び、まとめてコインを払います。"),
            new(Rope, Words.Around(("Nobody climbs more than {0} levels above you. Skills grow every {1} levels.", "主人公より{0}レベル上まで育ち、{1}レベルごとに技も強くなります。"),
                rules.NPCLvUpperLimit, UnitRows.LevelsForSkill)),
        ]),
        new(Companions + 2, ("Something else to carry", "持ち替える"), true, Odo,
        [
            new(Forge, Words.Around(("From level {0} on we can carry other things of our trade. Tap one, and we try it on.",
                "レベル{0}から、同じ職のほかの物を持てます。タップすると、持ってみせます。"), rules.NPCEquipChangeLevel)),
            new(Awakened, "Some of them awaken us: we grow taller, and do something quite different.", "持つと目覚めて大きくなり、ちがう技を使うようになる物もあります。"),
        ]),
        new(Parties, ("Parties", "パーティー"), true, Tam,
        [
            new(Party, "Each shelf holds a party. Pull one into the middle, and it rides along.", "棚ごとに1組。まんなかの組といっしょに出発します。"),
            new(Swap, "Tap a companion to choose another in that place.", "だれかをタップすると、ほかの仲間と入れかえられます。"),
            new(Rope, "All of them begin at level 1. The blue arrow beside a companion leads to training, which takes coins.",
                "みんな、はじめはレベル1です。横の青い矢印から、コインで育てられます。"),
        ]),
        new(19, ("Forming a party", "パーティー編成"), true, Tam,
        [
            new(Swap, "Tap a place, then whoever should sit there. Two from the same party swap places.",
                "場所をタップして、すわる仲間を選びます。同じ組の二人は、場所を交換します。"),
            new(Party, "Press and hold a companion to learn all about them.", "長くおさえると、くわしくわかります。"),
        ]),
        new(Bells, ("The bell loft", "鐘の部屋"), true, Oriane,
        [
            new(GreatBell,
                "Each ring gives one thing. The board tells what it costs. Where there is a button “Chances”, you see how likely each of them is.",
                "一度鳴らすと一つもらえます。使うチケットは看板に書いてあります。「確率」のボタンがある鐘では、出やすさも見られます。"),
            new(Plus, "Whoever comes twice gains a plus and grows stronger.", "同じ仲間がまた来ると、プラスがついて強くなります。"),
        ]),
        new(22, ("Items", "アイテム"), false, Odo,
        [
            new(Treasure, "Here you craft from what you found, sell what you don't need, and look up recipes.", "見つけたもので作り、いらないものを売り、レシピを調べられます。"),
        ]),
        new(Kitchen, ("The kettle kitchen", "鍋の台所"), true, Sorrel,
        [
            new(Recipe, "Boxes hide recipes. Those for which you have everything steam on the first page.", "箱からレシピが見つかります。材料のそろったものは、最初のページで湯気を立てています。"),
            new(Treasure, "What is missing has a red number. Tap it to see where it is found, and mark it as your goal.", "足りない材料は数が赤くなります。タップすると場所がわかり、目標にもできます。"),
            new(Isles, "Your goal hangs at the edge of the map. Tap it to cook, hold it to see where it is found.",
                "目標は地図の端に下がります。タップすると鍋へ、長く押すと場所がわかります。"),
            new(Kettle, "Some dishes turn out better than the recipe says. A lucky stone in the kettle helps.", "レシピよりよいものができることもあります。幸運の石を入れると、できやすくなります。"),
        ]),
        new(27, ("Stitch Book", "図鑑"), false, Quill,
        [
            new(Treasure, "Everything you have ever held is kept here.", "手にしたことのあるものが、すべて載ります。"),
        ]),
        new(39, ("Recipes", "レシピ"), false, Sorrel,
        [
            new(Recipe, "These are all the recipes you own. Beside each is where you found it, and below its name what it makes.",
                "持っているレシピの一覧です。名前の下に作れるもの、その横に見つけた場所があります。"),
            new(Kettle, "To cook one of them, come to the kettle kitchen: Items in the menu.", "作るときは、メニューの「アイテム」から鍋の台所へどうぞ。"),
        ]),
        new(29, ("Your friends", "フレンドの部屋"), false, Quill,
        [
            new(Gifts, "See who rides with you, look for new friends, and compare how far everybody has come.",
                "フレンドの様子を見たり、新しいフレンドを探したり、記録を比べたりできます。"),
        ]),
        new(30, ("Friends", "フレンド"), true, Quill,
        [
            new(Gifts, "A friend's companion fights beside you, and both of you get white tickets.", "フレンドの仲間がいっしょに戦い、二人とも白チケットがもらえます。"),
        ]),
        new(31, ("Asking for friends", "フレンド申請"), false, Quill,
        [
            new(Codes, "Give others your code, or type in theirs.", "自分のコードを伝えるか、相手のコードを入れてください。"),
        ]),
        new(OtherMenu, ("More", "その他"), false, Quill,
        [
            new(Settings, "Settings are kept for this device, the language for this record.", "設定はこの端末に、言語はこの記録に覚えられます。"),
            new(Codes, "Where others play on the same server, your two codes bring your record to another device. Keep them to yourself.",
                "みんなで同じサーバーを使うなら、二つのコードでほかの端末へ引き継げます。人には教えないでください。"),
        ]),
        new(41, ("Pets", "ペット"), true, Sorrel,
        [
            new(Animals, "Biscuits make a pet grow.", "ビスケットでペットは育ちます。"),
            new(Search, "Send it out to search; it always comes back with something.", "探索に出せば、かならず何か持って帰ります。"),
        ]),
        new(46, ("Order and filters", "並べ替えと絞りこみ"), false, Odo,
        [
            new(Order, "Choose how the list is sorted, and whether the most or the least comes first.", "何の順に並べるか、多い順か少ない順かを選びます。"),
            new(Treasure, "Filters keep what you look for at the top. “All” switches a whole row.", "絞りこむと、探すものが上に集まります。「すべて」で、一列をまとめて切り替えます。"),
        ]),
        new(49, ("Pets that change", "ペットの進化"), false, Sorrel,
        [
            new(Evolution, "Some pets become another one for good. It takes a certain level, a material and coins.", "別の姿に進化するペットもいます。レベルと素材とコインがいります。"),
        ]),
        new(58, ("How I look", "見た目"), false, Oriane,
        [
            new(Wardrobe, "Wear what helps, and look as you like: choose any dress and goods that we own.", "効果はそのままで、見た目だけ好きな衣装と小物に替えられます。"),
        ]),
        new(59, ("Order and filters", "並べ替えと絞りこみ"), false, Tam,
        [
            new(Party, "Choose how the list is sorted, and which of us you want to see.", "何の順に並べるか、どんな仲間を探すかを選びます。"),
        ]),
        new(61, ("What to sell", "売るものを選ぶ"), false, Odo,
        [
            new(Treasure, "Filters bring together what you can spare. Nothing that is worn can be sold.", "手放してよいものを絞りこめます。装備しているものは売れません。"),
        ]),
        new(68, ("More in the boxes", "箱の中身をふやす"), false, Tam,
        [
            new(Treasure, "A ticket brings more drops in this battle. Choose before you go on.", "チケットを使うと、この戦いの宝物が増えます。先へ進む前に選びましょう。"),
        ]),
        new(75, ("A dress that dreams", "夢みる衣装"), false, Oriane,
        [
            new(Wardrobe, "This dress has a dream that does us all good.", "この衣装は夢をみます。みんなを助ける夢です。"),
            new(Call, "In a battle, tap my button when it is lit. Wait until it lights up once more, and the dream is greater!",
                "戦いでわたしのボタンが光ったら、タップして！もう一度光るまで待つと、もっと大きな夢になります。"),
        ]),
        new(76, ("Under the hammer", "ハンマー"), true, Odo,
        [
            new(Forge, "One blow finishes many things at once. Tap what should lie under the hammer.", "ひと打ちで、たくさんの品が一度に仕上がります。打ちたいものをタップしましょう。"),
            new(Jar, "What they still have to learn comes out of your jars. Fine things want materials, too.", "足りない経験値は、びんから出ます。よい品には、素材もいります。"),
            new(Hammers, "New iron hammers come each day. Gold ones improve more things with a blow. Each works once.", "鉄のハンマーは毎日とどきます。金のハンマーは、一度にもっとたくさん打てます。どれも1回ずつです。"),
        ]),
        new(MedalHouse, ("The Medal House", "メダルの館"), true, Quill,
        [
            new(MedalReels, "Medals turn the reels, and what you win buys prizes. The till sells some for coins.", "回り鐘はメダルで回し、当てたメダルは景品と換えられます。足りなければ、両替所でコインと換えましょう。"),
            new(Stamina, Words.Around(("Each pull takes {0} stamina: the number beside the star. One comes back every {1} minute(s).",
                "一回引くごとに、元気が{0}減ります。星の横の数です。{1}分に1ずつ戻ります。"), Server.Actions.MedalHouse.StaminaOfSpin, Server.Actions.MedalHouse.SecondsForStamina / 60)),
            new(Cards, "Cards are for fun alone: play coins never leave their table.", "カードは、遊びのコインだけで楽しむ席です。品物やメダルには換えられません。"),
            new(Guest, "Each win rings in the guest's ears. When he has had enough, he goes and leaves you medals.", "当たるたびに、お客さんの耳に鐘がひびきます。まいって帰るとき、メダルを置いていきます。"),
        ]),

        new(1001, ("The first ride", "はじめての旅"), false, Oriane,
        [
            new(Isles, "Our bells have fallen silent. Tap the glowing mark on the map, and let us ring them again!",
                "島の鐘が、黙ってしまいました。地図の光るしるしをタップして、もう一度鳴らしましょう！"),
        ]),
        new(1002, ("In mid-air", "空の上で"), false, Tam,
        [
            new(InFlight, "While we fly, tap anywhere: our skill bursts out right there. Do it close to the foes!",
                "飛んでいるあいだに画面をタップすると、その場で技が出ます。敵のすぐそばでどうぞ！"),
        ]),
        new(1003, ("Friends on the way", "途中の仲間"), false, Ember, [oneMoreSkill]),
        new(1004, ("What you won", "手に入れたもの"), false, Tam,
        [
            new(Treasure, "What the Hush had swallowed is yours now: coins, boxes, and balls of wool, which are experience for you and what you wear.",
                "しじまがのみこんでいたものは、もうあなたのもの。コインに箱、そして毛糸玉。毛糸は、あなたと装備の経験値になります。"),
        ]),
        new(1005, ("New friends", "新しいフレンド"), false, Quill,
        [
            new(Gifts, "The player who lent you a companion may become your friend. Friends help each other, and both get white tickets.",
                "手を貸してくれた人と、フレンドになれます。助けあうと、二人とも白チケットがもらえます。"),
        ]),
        new(1006, ("A helping hand", "助けの手"), false, Quill,
        [
            new(Together, "Another player's companion rides along. Choose one before each battle.", "ほかのプレイヤーの仲間が、手を貸してくれます。戦いの前に一人選びましょう。"),
        ]),
        new(1007, ("A thing mastered", "極めた証"), false, Odo,
        [
            new(Forge, "This thing's experience is full. That makes you a little stronger for good, whatever you wear.",
                "装備が一つ、経験値が満タンになりました。そのたびに少し強くなり、ほかの物に替えても力は残ります。"),
        ]),
        new(1008, ("The first bell", "はじめての鐘"), false, Oriane,
        [
            new(GreatBell, "Whoever hears the Great Bell comes to stay. Ring it once and listen!", "大きな鐘を聞いた人は、ずっと仲間になってくれます。1回鳴らして、耳をすましましょう。"),
        ]),
        new(1009, ("Not yet", "まだこれから"), false, Oriane,
        [
            new(Party, "Nobody is hurt, only out of breath. Just this once we stand up for free, and twice as tall!",
                "だれもけがはしていません。息が切れただけです。今回だけは、何も使わずに、倍の大きさで立ち上がれます！"),
        ]),
        new(1010, ("Feats", "勝つだけじゃない"), false, Ember,
        [
            new(Missions, "Some stages ask for more than a win. Their missions tell what counts.", "勝つだけではないステージもあります。何が大事かは、ミッションに書いてあります。"),
        ]),
        new(1011, ("Red tickets", "赤チケット"), false, Quill,
        [
            new(Tickets, "The best helpers rest after a ride. A red ticket brings them back at once; shells buy some.",
                "頼れる助っ人は、戦うとひと休みします。赤チケットがあれば、すぐに来てくれます。貝とも交換できます。"),
        ]),
        new(1018, ("Who comes along", "おとものペット"), false, Sorrel,
        [
            new(Animals, "This one walks behind you, adds to your strength, and has a skill of its own.", "うしろをついてくるおともです。あなたを強くし、自分の技ももっています。"),
        ]),
        new(1019, ("Awakening", "目覚め"), false, Odo,
        [
            new(Awakened, "This weapon awakens your trade. Put it on: you grow taller, and fight with another skill.",
                "これは、あなたの職を目覚めさせる武器です。持つと背がのび、別の技で戦います。"),
        ]),
        new(1020, ("Hungry animals", "おなかをすかせたペット"), false, Sorrel,
        [
            new(Animals, "Tap one and feed it: biscuits make it grow, and now and then a meal counts double.", "タップして、えさをあげましょう。ビスケットで育ち、ときどき二倍育ちます。"),
            new(Evolution, "Some become another pet for good once they are fully grown. It takes a material and coins.", "育ちきると、素材とコインで別の姿に進化するものもいます。"),
        ]),
        new(1038, ("Kites over the isles", "島の上の凧"), false, Oriane, [kites]),
        new(1039, ("A gift for a friend", "仲間への贈り物"), false, Tam,
        [
            new(Gifts, "Whoever opens such a box gains a plus, and with it attack and HP. You find your boxes where companions are trained.",
                "この箱を開けた仲間にはプラスがつき、攻撃とHPが上がります。箱は、仲間を育てる部屋にあります。"),
        ]),
        new(1040, ("Gift boxes", "贈り物の箱"), false, Tam,
        [
            new(Gifts, "Choose a box, then who opens it. Small boxes are for those who have had few.",
                "箱を選び、だれが開けるかを決めます。小さな箱は、まだ少ししかもらっていない仲間のためのものです。"),
        ]),
        new(1055, ("The runaway", "逃げだした舟"), false, Tam,
        [
            new(Boat, "A boat has run away with its loot. Sink it beside the first isle while it is there: each hole that you make stays.",
                "お宝をのせた小舟が逃げだし、はじめの島のそばにいます。開けた穴は残るので、いるうちに沈めましょう！"),
        ]),
        new(1056, ("Giving experience", "経験値を渡す"), false, Sorrel,
        [
            new(Jar, "What nobody can learn any more runs into your jar. In the Dressing Loft you fill other things from it.",
                "余った経験値は、びんにたまります。衣装部屋で、ほかの装備に注げます。"),
        ]),
        new(1088, ("A dress that calls", "呼べる衣装"), false, Oriane,
        [
            new(Wardrobe, "In this dress I can call somebody to help us.", "この衣装なら、助けを呼べます。"),
            new(Call, "In a battle each kick brings it closer. When my button is lit, tap it!", "戦いでキックするたびに近づきます。わたしのボタンが光ったら、タップして！"),
        ]),
        new(1107, ("On the ring", "輪にさがる惑星"), false, Oriane, [honey]),
        new(1108, ("Few kicks", "少ないキックで"), false, Ember,
        [
            new(Kick, "Here every kick counts: the fewer you need, the more honey runs into the jar.", "ここでは一回一回が大事です。キックが少ないほど、蜜がたくさん入ります。"),
        ]),
        new(1109, ("Just strong enough", "ちょうどいい強さ"), false, Ember,
        [
            new(Party, "Come neither too weak nor too strong. An attack between the two numbers brings more honey.",
                "弱すぎず、強すぎず。攻撃が二つの数字のあいだなら、蜜が増えます。"),
        ]),
        new(1110, ("Small arts", "小さな技"), false, Ember,
        [
            new(Missions, "Beside the win there are small tasks. Each one you complete brings honey.", "勝つほかに、小さな課題があります。果たした分だけ、蜜がもらえます。"),
        ]),
        new(1114, ("Isles that come and go", "来ては去る島"), false, Oriane,
        [
            visitors,
            finds,
            new(Forge, "Under “Train”, tap the companion, then “Change”: from level 60 on it can be carried, and its bearer awakens.",
                "「育成」で仲間を選び、「持ち替え」をタップ。レベル60から持てて、仲間が目覚めます。"),
        ]),
        new(1115, ("Above the isles", "島々の上へ"), false, Oriane,
        [
            new(HelpPicture.Planets, "The way up is free! Tap the planet at the upper right, and we go and see what hums there.",
                "上への道が開きました！右上の惑星をタップして、ぶんぶん鳴る音のもとを見に行きましょう。"),
            ring,
        ]),
        new(1136, ("Tickets", "チケット"), false, Oriane,
        [
            new(Tickets, "Friends and missions bring tickets. With a ticket we get up again when we have fallen in a battle.",
                "チケットは、フレンドやミッションからもらえます。戦いで倒れても、チケットがあれば立ち上がれます。"),
        ]),
        new(1137, ("Once more", "もう一度"), false, Tam,
        [
            new(Kick, "Won, and not had enough? “Once more” takes us straight back to the same stage.", "まだ遊びたいときは「もう一度」。すぐに同じステージへ行けます。"),
        ]),
        new(1139, ("Dressed to help", "助っ人の衣装"), false, Quill,
        [
            new(Wardrobe, "The helper's Oriane wears a dress that helps you, too. Mark the effect that you need, and those who have it come first.",
                "フレンドのオリアンの衣装も、あなたに効きます。ほしい効果に印をつけると、先に並びます。"),
        ]),
    ];
}
