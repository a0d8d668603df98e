#pragma once
#include "editviews/base/vcmapobjetoeditview.h"
#include <QColor>

class QComboBox;
class QFontComboBox;
class QGraphicsItem;
class QGraphicsView;
class QPrinter;
class QTreeWidget;
class QTreeWidgetItem;
class VCAction;
class VCAvisoTablas;
class VCEsquemaScene;
enum class EMITipoEsquemaItem : qint8;

// The editor of a diagram with tables, processes, texts and pictures. In a data box the user can
// also create tables and the links between them.
class VCMapEsquemaEditView : public VCMapObjetoEditView
{
    Q_OBJECT
public:
    explicit VCMapEsquemaEditView(VCMapObjeto *pEsquema, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());
    ~VCMapEsquemaEditView() override;

    void OnViewCreated() override;
    void Reset() override;
    void SetSoloLectura(bool bSoloLectura) override;
    void SelectMapObjeto(VCMapObjeto *pObjeto) override;
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

    void AddItemTabla(VCMapObjeto *pTabla);              // without an undo step
    QPointF &GetNextPointNuevoItem();

    void SetFontInToolBar(QFont const &font);            // doesn't change the items
    QFont GetFontInToolBar() const;
    static QIcon createColorToolButtonIcon(QString const &szImagen, QColor color);
    void SetSceneScale(double dFactor);

    VCMapCaja *m_pCajaTablas = nullptr;                  // box for new tables; set it before OnViewCreated()

signals:
    void objetoNuevo(VCMapObjeto *pMO);                  // created outside the diagram; no notice was sent yet

public slots:
    void onShowContextMenu(QPoint const &point);
    void onSceneSelectionChanged();
    void onTablaActivada(VCMapObjeto *pMOTabla);
    void onPointerGroupClicked(int nPointerType);

    // --- Adding and deleting (vcmapesquemaeditview_insertar.cpp) ---
    void onUpdateMenuAddItemTabla() { LlenaMenu(m_pMenuTablas, EMITipoMapObjeto::Tabla); }
    void onUpdateMenuAddItemDibujo() { LlenaMenu(m_pMenuDibujos, EMITipoMapObjeto::Dibujo); }
    void onUpdateMenuAddItemSvg() { LlenaMenu(m_pMenuSvgs, EMITipoMapObjeto::Svg); }
    void onUpdateMenuAddItemProceso() { LlenaMenu(m_pMenuProcesos, EMITipoMapObjeto::Proceso); }
    void onAddItemTabla();
    void onAddItemTabla(QAction *pAction);
    void onAddItemTabla_ItemSel(QTreeWidgetItem *pItem, int nColumn);
    void onAddItemTexto();
    void onAddItemDibujo(QAction *pAction);
    void onAddItemSvg(QAction *pAction);
    void onAddItemProceso(QAction *pAction);
    void onCrearTabla();
    void onDeleteItemSel();
    void onZMoveToFront();
    void onZMoveToBack();

    // --- Fonts, colours, zoom and paper (vcmapesquemaeditview_formato.cpp) ---
    void onCurrentFontChanged(QFont const &) { handleFontChange(); }
    void onFontSizeChanged(QString const &) { handleFontChange(); }
    void handleFontChange();
    void onColorFuente();
    void onColorFondo();
    void onSceneScaleChanged(QString const &szScale);
    void onAplicarEfectosOnPrint();
    void onPrint();
    void onPrintToFile();

protected:
    void OnUpdateViewMOModificado(VCMapObjeto const *pObjeto, int nFila, EPropiedadComun eComun) override;

private:
    void CreaBarraTablas();
    void CreaBarraEsquema();
    void AddAccionesInsertar(QToolBar *pBarra);
    void AddAccionesFormato(QToolBar *pBarra);
    void AddAccionesSalida(QToolBar *pBarra);
    bool CreaTablas() const;
    void AvisaDeTablas();
    QList<VCMapObjeto *> GetElegidos() const;
    void Elige(QGraphicsItem *pGrafico);
    void OnArrastreTerminado();
    // Runs a change as an undo step with this text. First ends the editing of a text item, which is a step of its own. Does
    // nothing while the diagram may not be changed or the user is dragging items.
    void EnPaso(QString const &szTexto, std::function<void()> const &cambia);
    void AvisaElegidos(std::initializer_list<int> filas);

    QList<VCMapObjeto const *> GetOfrecidos(EMITipoMapObjeto eTipo) const;
    void LlenaMenu(QMenu *pMenu, EMITipoMapObjeto eTipo);
    void AddTablaElegida(QVariant const &referencia);
    VCMapObjeto *NuevoItem(EMITipoEsquemaItem eTipo, VCIdentificadorPrimario const &id);
    void MuestraNuevo(QGraphicsItem *pGrafico);

    bool PideColor(QColor &color);
    void PonIconosDeColor();
    bool Pinta(QPainter &painter) const;
    void Imprime(QPrinter &impresora);

    VCEsquemaScene *m_pEscena;
    QGraphicsView *m_pVista;
    VCAvisoTablas *m_pAviso;
    std::unique_ptr<VCUndoCommandMO> m_pArrastre;        // undo step of the current drag
    QPointF m_puntoNuevo;
    int m_nColumna = 0;
    QColor m_colorTexto = Qt::black;
    QColor m_colorFondo {255, 255, 232};
    bool m_bEfectosAlImprimir = true;
    bool m_bLlenandoBarra = false;

    QToolBar *m_pBarraTablas;
    QTreeWidget *m_pArbolTablas;
    QMenu *m_pMenuTablas, *m_pMenuDibujos, *m_pMenuSvgs, *m_pMenuProcesos;
    QFontComboBox *m_pFuentes;
    QComboBox *m_pCuerpos;
    VCAction *m_pActionTabla;
    QAction *m_pActionTexto, *m_pActionEliminar, *m_pActionLevantar, *m_pActionHundir, *m_pActionEfectos;
    QAction *m_pActionNegrita, *m_pActionSubrayado, *m_pActionItalica, *m_pActionColorTexto, *m_pActionColorFondo;
};
