/*
 * Two constant tables tie the stored key of a setting to its web engine attribute or font and to a
 * label, so that code can loop over the rows instead of naming each setting.
 */
#pragma once
#include <QWebEngineSettings>

// The settings of the web engine that are stored in the group "websettings".
struct VCInterruptorWeb
{
    char const *pszClave;
    QWebEngineSettings::WebAttribute eAtributo;
    bool bDefecto;
    // Only marked for translation here; whoever shows it must translate it with the context
    // VCWebConfigDlg.
    char const *pszTexto;
};

inline constexpr VCInterruptorWeb aInterruptoresWeb[] = {
    {"enableJavascript", QWebEngineSettings::JavascriptEnabled, true,
     QT_TRANSLATE_NOOP("VCWebConfigDlg", "Javascript permitido")},
    {"enablePlugins", QWebEngineSettings::PluginsEnabled, true,
     QT_TRANSLATE_NOOP("VCWebConfigDlg", "Plugins permitidos")},
    {"enableJavascriptOpenWindows", QWebEngineSettings::JavascriptCanOpenWindows, false,
     QT_TRANSLATE_NOOP("VCWebConfigDlg", "Javascript puede abrir ventanas")},
    {"enableJavascriptClipboard", QWebEngineSettings::JavascriptCanAccessClipboard, false,
     QT_TRANSLATE_NOOP("VCWebConfigDlg", "Javascript puede acceder al portapapeles")},
};

struct VCFuenteWeb
{
    char const *pszClave;
    // Family and size go in pairs, because the engine keeps a separate default size for the fixed
    // font.
    QWebEngineSettings::FontFamily eFamilia;
    QWebEngineSettings::FontSize eSize;
    char const *pszTexto;
};

inline constexpr VCFuenteWeb aFuentesWeb[] = {
    {"standardFont", QWebEngineSettings::StandardFont, QWebEngineSettings::DefaultFontSize,
     QT_TRANSLATE_NOOP("VCWebConfigDlg", "Fuente estandar")},
    {"fixedFont", QWebEngineSettings::FixedFont, QWebEngineSettings::DefaultFixedFontSize,
     QT_TRANSLATE_NOOP("VCWebConfigDlg", "Fuente ancho-fijo")},
};
