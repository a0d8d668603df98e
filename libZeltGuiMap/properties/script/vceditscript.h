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

// Editor for a file of a box, or for the JavaScript of an event handler. Each change is written to the VCBankFile or to the
// map object at once. Read-only if the box may not be changed, or if the file isn't UTF-8 text.
class VCEditScript : public QWidget, public VCView, public VCAjustesEditorCodigo
{
    Q_OBJECT
public:
    VCEditScript(VCMapCaja const *pCaja, VCBankFile *pFile, QWidget *pParent = nullptr);
    explicit VCEditScript(VCMapObjeto *pMapObjeto, QWidget *pParent = nullptr);      // stays empty if it isn't in JavaScript
    ~VCEditScript() override;

    // Null for pictures and for event handlers that aren't in JavaScript. The functions that use the text then do nothing.
    VCEditorCodigo *GetEditor() const { return m_pEditor; }
    VCBankFile *GetBankFile() const;
    VCMapObjeto *GetMapObjeto() const { return m_pMapObjeto; }
    void reload();                                           // reads the text again if the stored one has changed
    void setReadOnly(bool bSet);                             // call it also after the box's lock has changed

    void SetPanelesStatusBar(QLabel *pLinea, QLabel *pColumna);
    void UpdatePanelesStatusBar();
    // A length of -1 or 0 only sets the cursor, a greater one selects text. Lines and columns
    // count from 1. SetPosAt() counts in bytes.
    void SetPos(int nLinea, int nColumna, int nLongitud);
    void SetPosAt(int nPos, int nLongitud);
    void SetBusqueda(QString const &szText, bool bCaseSensitive);    // text for onBuscarNext() and onBuscarPrev()
    void InsertTextEditorAtCurrentPos(QString const &szText);

    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

    // Address of the documentation of the script classes: key "HelpUrl" of group "ScriptEditor" in the settings.
    // baseLibraryHelpPath() returns an empty text if it isn't set.
    static QString baseLibraryHelpPath();
    static QUrl urlAyudaIndex();

    static inline double m_dZoomFactorAyuda = 1.0;

signals:
    void openScript(QString const &szScriptPath);

public slots:
    // Search from the cursor on, and continue at the other end of the text. False: not found.
    bool onBuscar(QString const &szText, bool bCaseSensitive);
    bool onBuscarNext() { return findFirst(true); }
    bool onBuscarPrev() { return findFirst(false); }
    void onWebPageContentsChanged();                         // stores the HTML of the rendered page

protected:
    void showEvent(QShowEvent *pEvent) override;

private:
    void CreaContenido(QString const &szExtension);
    QWidget *CreaImagen();
    QWidget *CreaDibujo();
    QWidget *CreaPaginas(QWidget *pFuente);
    void MuestraFuente();                                // shows the source instead of the rendered page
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

    // Functions in vceditscript_barra.cpp:
    void CreateToolBar();
    QAction *AddAction(int nIcono, QString const &szTexto, QKeySequence const &teclas, std::function<void(bool)> const &haz);
    QToolButton *CreateToolButtonConfig();
    void AddActionsJavaScript();
    void AddActionsEdicion();
    void AddActionsZoom();
    void ActualizaActions();
    void onPrint();
    void onExportToPDF();

    // Functions in vceditscript_asistentes.cpp:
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
    QPointer<VCBankFile> m_pBankFile;                        // file being edited; null for an event handler
    VCObjetoVivo m_pMapObjeto;
    QString m_szExtension;                                   // "js" for event handlers
    std::optional<QByteArray> m_baAlmacenado;                // stored text when it was last read or written
    bool m_bEsTexto = true;
    bool m_bSoloLectura = false;
    bool m_bActualizando = false;                            // True: the text is being read or written
    bool m_bPaginaVieja = true;                              // True: the preview doesn't show the current text yet
    // True: the breakpoint action needs an update. That searches all objects, so it waits until the editor is visible.
    bool m_bDebugViejo = true;
    QString m_szTextoBuscar;
    bool m_bBuscarCaseSensitive = false;

    VCEditorCodigo *m_pEditor = nullptr;
    QToolBar *m_pToolBar = nullptr;
    QSplitter *m_pSplitter = nullptr;
    QSvgWidget *m_pDibujo = nullptr;
    VCWebView *m_pWebPagina = nullptr;
    VCWebView *m_pWebAyuda = nullptr;                        // created when first shown
    QPointer<QLabel> m_pLabelLinea;
    QPointer<QLabel> m_pLabelColumna;

    QList<QAction *> m_aActionsEscritura;                    // enabled only while the text can be changed
    QList<QAction *> m_aActionsAyuda;                        // visible only together with the help
    QAction *m_pActionCortar = nullptr;
    QAction *m_pActionCopiar = nullptr;
    QAction *m_pActionDebug = nullptr;                       // null unless JavaScript, as are the next two
    QAction *m_pActionAbrirInclude = nullptr;
    QAction *m_pActionAyuda = nullptr;
};
