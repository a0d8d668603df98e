/*
 * Reads and writes the preferences through one list of keys, fields and defaults, so both
 * directions use the same keys. A new preference needs a field in the class and a line in
 * forEachPreference().
 */
#include "verdpreferences.h"
#include <QSettings>

// Calls visit(key, field, default for a missing key) for each field.
template <typename Preferences, typename Visit>
static void forEachPreference(Preferences &p, Visit visit)
{
    visit("reportdir", p.reportdir, "");
    visit("pdfdir", p.pdfdir, "");
    visit("svgdir", p.svgdir, "");
    visit("outputdir", p.outputdir, "");
    visit("templatedir", p.templatedir, "");
    visit("zintdir", p.zintdir, "");
    visit("defaultfontfamily", p.defaultfontfamily, "Arial");
    visit("defaultfontpointsize", p.defaultfontpointsize, 10);
    visit("gridvisible", p.gridvisible, false);
    visit("snaptogrid", p.snaptogrid, true);
    visit("gridX", p.gridX, 6);
    visit("gridY", p.gridY, 6);
    visit("showmaximized", p.showmaximized, false);
    visit("filecounter", p.filecounter, 1);
    visit("noPrinterDialog", p.noPrinterDialog, false);
    visit("defaultPrinterName", p.defaultPrinterName, "");
    visit("printerResolution", p.printerResolution, 0);
    visit("printerDPI", p.printerDPI, 0);
    visit("bpa", p.bpa, false);
    visit("htmlOutputStrategy", p.htmlOutputStrategy, 0);
    visit("htmlOutputCssFile", p.htmlOutputCssFile, "");
    visit("defaultFieldText", p.defaultFieldText, "");
    visit("customSettings", p.customSettings, "");
    visit("defaultFieldWidth", p.defaultFieldWidth, 0);
    visit("defaultFieldHeight", p.defaultFieldHeight, 0);
}

// The type of the field decides the conversion: a stored text "10" becomes the int 10. The default
// replaces only a missing key; a text that isn't a number gives 0 in an int field.
void VERDPreferences::read(QSettings const &settings)
{
    forEachPreference(*this, [&settings](char const *key, auto &field, QVariant const &missing) {
        field = qvariant_cast<std::decay_t<decltype(field)>>(settings.value(key, missing));
    });
}

// Writes every field, including those equal to their defaults, so the defaults of read() no longer
// matter afterwards.
void VERDPreferences::write(QSettings &settings) const
{
    forEachPreference(*this, [&settings](char const *key, QVariant const &value, QVariant const &) { settings.setValue(key, value); });
}
