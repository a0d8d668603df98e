#pragma once
#include <QColor>
#include <QObject>

class VCApplication;

// The program's application object; null before it is created and after it is deleted.
extern VCApplication *g_pTheApplication;
VCApplication *GetApplication();

// Sets the program's name, under which its settings are stored, and manages the widget style. Its event filter corrects
// some reactions of Qt to keys, clicks and new windows.
class VCApplication : public QObject
{
    Q_OBJECT
public:
    enum EColorApp {
        eColorNinguno, eColorEnlace, eColorTexto, eColorFondo, eColorTextoAlterno, eColorSeleccion, eColorTextoSeleccion
    };

    explicit VCApplication(QString const &szNombre, QObject *pParent = nullptr);
    ~VCApplication() override;

    // Call it before anything else: it sets attributes that have no effect once QApplication exists.
    static void OnInitMain();

    // A program with its own functions for loading and saving settings calls these first.
    void LoadSettings();
    void SaveSettings();

    bool SetCurrentEstilo(QString const &szEstilo, bool bSistemaSiFalla);
    bool SetCurrentEstiloSistema();
    void GetNombreCurrentEstilo(QString &szEstilo) const;    // unchanged if the current style is unknown

    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

    virtual QColor GetColorApp(EColorApp eColor) const;

    // True: szArgumento begins with szPrefijo. szValor gets the rest, without quotes.
    static bool CheckArg(QString const &szPrefijo, QString const &szArgumento, QString &szValor);

    QString m_szEstiloSistema;                               // the style when the program started
    bool m_bEstiloSistema = false;                           // the user chose the system's style
};
