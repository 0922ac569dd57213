/*
 * Turns a simple HTML page into a list of blocks for WebPage to draw. Read cuts the page into
 * comments, tags and text, and gathers text until a tag that isn't inline makes Flush close the
 * block with the size and link in force. An element outside the known set makes the result null,
 * and WebPage then shows a link to the address instead.
 */
using System.Net;
using System.Text;
using System.Text.RegularExpressions;

namespace Vantoria.Engine;

/// <summary>Reads simple pages.</summary>
static partial class WebText
{
    /// <summary>
    /// Headings are larger, by which WebBlock.IsHeading knows them: h1 gets 34, h2 30, and h3 to h6
    /// 26.
    /// </summary>
    public const float PlainSize = 22;
    /// <summary>
    /// Further pictures are left out, while the rest of the page is still read.
    /// </summary>
    const int MostPictures = 50;

    // Elements that plain text can represent.
    static readonly HashSet<string> known =
    [
        "html", "head", "meta", "link", "title", "style", "body", "div", "p", "br", "hr", "span", "b", "strong", "i", "em", "u", "small", "font",
        "center", "h1", "h2", "h3", "h4", "h5", "h6", "ul", "ol", "li", "a", "img", "header", "footer", "main", "section", "article", "!doctype",
    ];

    static readonly HashSet<string> inline = ["span", "b", "strong", "i", "em", "u", "small", "font"];

    /// <summary>Null when the page is more than simple.</summary>
    /// <param name="language">Of the reader, as "en". A page that holds its words in several languages is read in this one alone.</param>
    public static List<WebBlock>? Read(string page, Uri address, string language = "")
    {
        // When no element names the reader's language, all text is kept, whatever other languages
        // are marked.
        var isMixed = language != "" && page.Contains($"lang=\"{language}\"");
        // Of the whole page, the paragraph and the words that are being read.
        var (usual, around, spoken) = ("", "", "");
        var blocks = new List<WebBlock>();
        var text = new StringBuilder();
        var (size, link, hidden, pictures) = (PlainSize, default(string), default(string), 0);
        foreach (Match part in Parts().Matches(page))
        {
            var name = part.Groups["name"].Value.ToLowerInvariant();
            var ends = part.Groups["end"].Length > 0;
            if (hidden != null)
            {
                // Nothing in a title or a style sheet is text of the page.
                if (ends && name == hidden)
                    hidden = null;
                continue;
            }
            if (name == "")
            {
                // Nameless parts are comments, text or a lone "<"; only the comments are dropped
                // in every case.
                if (!part.Value.StartsWith("<!--") && (!isMixed || spoken == language))
                    text.Append(WebUtility.HtmlDecode(part.Value));
                continue;
            }
            if (!known.Contains(name))
                return null;
            // Comes before inline elements are skipped, since a span may change the language.
            if (isMixed)
                FollowLanguage();
            if (inline.Contains(name))
                continue;

            // Closes the block before the tag changes size or link, which belong only to the text
            // after it.
            Flush();
            if (name is "title" or "style" && !ends)
                hidden = name;
            else if (name[0] == 'h' && name.Length == 2 && char.IsDigit(name[1]))
                size = ends ? PlainSize : PlainSize + 4 * Math.Max(1, '4' - name[1]);
            else if (name == "a")
                link = ends ? null : Target("href");
            else if (name == "li" && !ends)
                text.Append("・");
            else if (name == "img" && Target("src") is { } source && pictures++ < MostPictures)
                blocks.Add(new("", 0, link, WebRequest.GetPicture(source).Send()));

            // A page from the net must not reach into the player's files.
            string? Target(string attribute) =>
                Value(attribute) is { } found && Uri.TryCreate(address, found, out var uri) && uri.Scheme is "http" or "https"
                    ? uri.AbsoluteUri : null;

            // Takes the first attribute of that name, with or without quotes, and decodes it, so
            // that "&amp;" in an address becomes "&".
            string? Value(string attribute) => Attributes().Matches(part.Value)
                .FirstOrDefault(a => a.Groups["name"].Value.Equals(attribute, StringComparison.OrdinalIgnoreCase))
                is { } found ? WebUtility.HtmlDecode(found.Groups["value"].Value.Trim('"', '\'')) : null;

            // For a reader of "en", in a "de" page with <p lang="en">Hi <span
            // lang="de">Hallo</span> you</p>, the paragraph sets spoken and around to "en", the
            // span sets only spoken to "de", and its end returns to around. So "Hi you" is kept,
            // and the paragraph's end goes back to "de".
            void FollowLanguage()
            {
                var own = ends ? null : Value("lang");
                if (name == "html")
                    usual = own ?? usual;
                if (name == "span")
                    spoken = own ?? around;
                else if (name is not ("a" or "br" or "img") && !inline.Contains(name))
                    spoken = around = own ?? usual;
            }
        }
        // Text after the last tag has nothing else to close its block.
        Flush();
        return blocks;

        void Flush()
        {
            // Line breaks and runs of spaces count as one space, as in a browser; a block of
            // nothing else is not added.
            var line = Spaces().Replace(text.ToString(), " ").Trim();
            text.Clear();
            if (line is not ("" or "・"))
                blocks.Add(new(line, size, link));
            else if (line != "")
                text.Append(line);      // The entry's text comes with the next part.
        }
    }

    /// <summary>
    /// The last alternative catches a "&lt;" that begins no tag, as in "1 &lt; 2", so that it stays
    /// in the text.
    /// </summary>
    [GeneratedRegex("""<!--.*?-->|<(?<end>/?)(?<name>!?[a-zA-Z][a-zA-Z0-9]*)[^>]*>|[^<]+|<""",
        RegexOptions.Singleline | RegexOptions.NonBacktracking)]
    private static partial Regex Parts();

    [GeneratedRegex("""(?<name>[a-zA-Z-]+)\s*=\s*(?<value>"[^"]*"|'[^']*'|[^\s>]+)""", RegexOptions.NonBacktracking)]
    private static partial Regex Attributes();

    [GeneratedRegex(@"\s+")]
    private static partial Regex Spaces();
}
