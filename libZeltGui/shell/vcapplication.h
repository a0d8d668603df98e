#pragma once
#include <QColor>
#include <QObject>

class VCApplication;

// The program's one application object; null before it is made and after it is gone.
extern VCApplication *g_pTheApplication;
VCApplication *GetApplication();

// Names the program, under which its settings are stored, and looks after the widget style.
class VCApplication : public QObject
{
    Q_OBJECT
public:
    enum EColorApp {
        eColorNinguno, eColorEnlace, eColorTexto, eColorFondo, eColorTextoAlterno, eColorSeleccion, eColorTextoSeleccion
    };

    explicit VCApplication(QString const &szNombre, QObject *pParent = nullptr);
    ~VCApplication() override;

    // First call of every program: what it sets no longer counts once there is a QApplication.
    static void OnInitMain();

    // A program's own loader and saver call these first.
    void LoadSettings();
    void SaveSettings();

    bool SetCurrentEstilo(QString const &szEstilo, bool bSistemaSiFalla);
    bool SetCurrentEstiloSistema();
    void GetNombreCurrentEstilo(QString &szEstilo) const;    // left alone when the style in force can't be told

    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

    virtual QColor GetColorApp(EColorApp eColor) const;

    // True for prefix + value; the value comes without its quotes.
    static bool CheckArg(QString const &szPrefijo, QString const &szArgumento, QString &szValor);

    QString m_szEstiloSistema;                               // the style that was in force at the start
    bool m_bEstiloSistema = false;                           // the user chose the system's style
};
