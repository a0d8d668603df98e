#pragma once
#include "editviews/base/objetovivo.h"
#include "shell/windows/vcview.h"
#include "vceditorcodigo.h"
#include <functional>
#include <optional>

class QLabel;
class QSplitter;
class QSvgWidget;
class QToolBar;
class QToolButton;
class VCBankFile;
class VCWebView;

// The editor of a file of a box's bank, or of an event handler's JavaScript. Every change goes straight into the file or
// the handler. It is read-only while the box isn't held, and for a file that is no UTF-8 text.
class VCEditScript : public QWidget, public VCView, public VCAjustesEditorCodigo
{
    Q_OBJECT
public:
    VCEditScript(VCMapCaja const *pCaja, VCBankFile *pFile, QWidget *pParent = nullptr);
    explicit VCEditScript(VCMapObjeto *pMapObjeto, QWidget *pParent = nullptr);      // empty unless it is in JavaScript
    ~VCEditScript() override;

    VCEditorCodigo *GetEditor() const { return m_pEditor; }  // null for a picture: all below then does nothing
    VCBankFile *GetBankFile() const;
    VCMapObjeto *GetMapObjeto() const { return m_pMapObjeto; }
    void reload();                                           // when what is stored is no longer what it shows
    void setReadOnly(bool bSet);                             // also after the box's lock has changed

    void SetPanelesStatusBar(QLabel *pLinea, QLabel *pColumna);
    void UpdatePanelesStatusBar();
    // A length of -1 places the cursor, any other selects. Lines and columns count from 1; a position is in bytes.
    void SetPos(int nLinea, int nColumna, int nLongitud);
    void SetPosAt(int nPos, int nLongitud);
    void SetBusqueda(QString const &szText, bool bCaseSensitive);    // what onBuscarNext and onBuscarPrev look for
    void InsertTextEditorAtCurrentPos(QString const &szText);

    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

    // The site with the documentation of the script classes: key "HelpUrl" of group "ScriptEditor"; empty without one.
    static QString baseLibraryHelpPath();
    static QUrl urlAyudaIndex();

    static inline double m_dZoomFactorAyuda = 1.0;

signals:
    void openScript(QString const &szScriptPath);

public slots:
    // From the cursor on, and round the end. False when the text is nowhere.
    bool onBuscar(QString const &szText, bool bCaseSensitive);
    bool onBuscarNext() { return findFirst(true); }
    bool onBuscarPrev() { return findFirst(false); }
    void onWebPageContentsChanged();                         // takes the text from the rendered page

protected:
    void showEvent(QShowEvent *pEvent) override;

private:
    void CreaContenido(QString const &szExtension);
    QWidget *CreaImagen();
    QWidget *CreaDibujo();
    QWidget *CreaPaginas(QWidget *pFuente);
    void MuestraFuente();                                // in front of the page
    bool EsEditable() const;
    bool EsJavaScript() const { return m_szExtension == QLatin1String("js"); }
    QByteArray GetAlmacenado() const;
    void onTextChanged();
    void ActualizaVistaPrevia();
    void onCursorPositionChanged(int nLinea, int nColumna);
    bool findFirst(bool bAdelante);
    void onCheckSyntaxJS();
    QList<VCMapObjeto *> GetObjetosDelScript() const;
    void updateActionDebugJS(VCMapObjeto const *pExcluir);
    void onDebugJS(bool bChecked);

    // vceditscript_barra.cpp
    void CreateToolBar();
    QAction *AddAction(int nIcono, QString const &szTexto, QKeySequence const &teclas, std::function<void(bool)> const &haz);
    QToolButton *CreateToolButtonConfig();
    void AddActionsJavaScript();
    void AddActionsEdicion();
    void AddActionsZoom();
    void ActualizaActions();
    void onPrint();
    void onExportToPDF();

    // vceditscript_asistentes.cpp
    QToolButton *CreateToolButtonImport(int nIcono, QString const &szFuncion, QStringList const &aszNombres);
    bool isIncludeLine(int nLinea) const;
    void onImportJS();
    void onOpenImportedJS();
    void onAsistenteTablas();
    void onIdRefObjeto();
    QStringList extractContextAt(int nPos) const;
    bool currentContextNeedTipoMapObjeto() const;
    static QString getClassFromContext(QString const &szPalabra);
    void createAyuda();
    void showAyuda(bool bShow);
    void CargaAyuda(QString const &szPagina);
    void onAyudaContext();

    QPointer<VCMapCaja const> m_pCaja;
    QPointer<VCBankFile> m_pBankFile;                        // this or the next
    VCObjetoVivo m_pMapObjeto;
    QString m_szExtension;                                   // as it was at the start
    std::optional<QByteArray> m_baAlmacenado;                // what the text was last read from or written as
    bool m_bEsTexto = true;
    bool m_bSoloLectura = false;
    bool m_bActualizando = false;                            // the text is on its way in or out
    bool m_bPaginaVieja = true;                              // the rendered page is behind the text
    bool m_bDebugViejo = true;                               // the breakpoint action is: it costs a walk of all objects
    QString m_szTextoBuscar;
    bool m_bBuscarCaseSensitive = false;

    VCEditorCodigo *m_pEditor = nullptr;
    QToolBar *m_pToolBar = nullptr;
    QSplitter *m_pSplitter = nullptr;
    QSvgWidget *m_pDibujo = nullptr;
    VCWebView *m_pWebPagina = nullptr;
    VCWebView *m_pWebAyuda = nullptr;                        // made when it is first shown
    QPointer<QLabel> m_pLabelLinea;
    QPointer<QLabel> m_pLabelColumna;

    QList<QAction *> m_aActionsEscritura;                    // enabled exactly while the text may change
    QList<QAction *> m_aActionsAyuda;                        // seen with the help
    QAction *m_pActionCortar = nullptr;
    QAction *m_pActionCopiar = nullptr;
    QAction *m_pActionDebug = nullptr;                       // these three only for JavaScript
    QAction *m_pActionAbrirInclude = nullptr;
    QAction *m_pActionAyuda = nullptr;
};
