#pragma once
#include "design/canvas/vccontenedorcontroles.h"
#include "vcwidgettrackergestor.h"
#include <vector>

class QRubberBand;
class QScrollArea;

// Turns the mouse and the keys into changes of a form or a section. It holds the container at its corner, with room for its
// handles, and takes all input itself: the widgets of the controls get none. The selection is painted on a sheet over them.
class VCTrackerContenedor : public QWidget
{
    Q_OBJECT
public:
    enum ETipoOperacion { eNinguna, eNuevoControl };

    explicit VCTrackerContenedor(QWidget *pParent);
    ~VCTrackerContenedor() override;

    // Once, before anything else; it becomes a child.
    void SetContenedor(VCContenedorControles *pContenedor);
    // As the widget of a scroll area the container has handles, and a selection may begin beside it.
    void PonEnScrollArea(QScrollArea *pArea);
    // All controls are made anew; those that were selected and still exist stay so.
    void SetMapObjetoContenedor(VCMapObjeto *pObjeto);
    void ActualizaMapControles(QList<VCMapObjeto *> const &objetos);         // only these
    void ResizeToWidget();

    VCContenedorControles *GetContenedor() const { return m_pContenedor; }
    VCWidgetTrackerGestor &GetGestor() { return m_gestor; }
    VCControlFantasma *BuscaFantasma(VCMapObjeto const *pObjeto) const;

    void SetSoloLectura(bool bSoloLectura);
    bool EsEditable() const;
    void SetGridEnabled(bool bGrid) { m_pContenedor->SetGridEnabled(bGrid); }
    void SetMostrarDimCtrls(bool bMostrar);

    // --- The selection. Without controls the container counts as selected. ---
    QList<VCMapObjeto *> GetMapObjetosSeleccionados() const;
    void SeleccionaMapControles(QList<VCMapObjeto *> const &objetos);        // these alone; the first one leads
    void AnunciaSeleccion();
    void OlvidaSeleccion();                              // without SeleccionChanged
    std::optional<QRect> GetRectLider() const;           // while it is dragged, where to

    // --- Changes ---
    void SetOperacionNinguna();
    void SetOperacionNewControl(int nTipo, VCContenedorControles::ESubtipoControl eSubtipo = VCContenedorControles::eSinSubtipo);
    // One below the other; without a point, below the selection or else below all controls. False: no control shows them.
    bool AddCampos(QByteArrayList const &formulas, std::optional<QPoint> punto = std::nullopt);
    void RedimensionaContenedor(QSize const &size, QString const &szPaso);
    // For the manager of the selection.
    void AbrePaso(QString const &szTexto);
    void CierraPaso();
    void DeleteMapControles(QList<VCMapObjeto *> const &objetos);
    QRect AjustaRectToContenedor(QRect const &rect, bool bRedimension) const;
    QPoint AjustaPosicion(QRect const &rect) const;

signals:
    void OperacionChanged(int nOperacionActual);
    void SeleccionChanged(VCMapObjeto *pMapObjeto);      // the leader or the container; the user has chosen it
    void TrackersChanged();                              // which they are, or where they or their rubber bands stand
    void PasoCerrado();
    void MapControlPosicionChanged(VCMapObjeto *pMapControl);
    void MapControlGeometriaChanged(VCMapObjeto *pMapControl);
    void MapControlAdded(VCMapObjeto *pMapControl);
    void MapControlPreDeleted(VCMapObjeto *pMO);
    void MapControlDeleted(VCMapObjeto *pMOPadre);
    void MapContenedorGeometryChanged(VCMapObjeto *pContenedor);

protected:
    bool event(QEvent *pEvento) override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;
    void dragEnterEvent(QDragEnterEvent *pEvento) override;
    void dropEvent(QDropEvent *pEvento) override;

private:
    enum EGesto { eSinGesto, eSelecciona, eCrea, eMueve, eRedimensiona, eRedimensionaContenedor };

    VCControlFantasma *AddFantasma(VCCtrlBase *pControl);
    void Repinta();
    void PintaHoja();
    void ArrastraContenidos();
    void AsomaLider();
    void Asoma(QPoint const &punto, QSize const &margen);
    QPoint GetLugarLibre() const;
    void CreaControl(QRect const &rect);
    void TerminaAlta(QList<VCMapObjeto *> const &nuevos);
    QSize AjustaSizeContenedor(QSize size) const;
    void PonSizeContenedor(QSize const &size);
    QString GetTextoRedimensionar() const;

    // --- vctrackercontenedor_raton.cpp; points are the tracker's ---
    bool OnRaton(QMouseEvent const *pEvento, QPoint const &punto);
    void OnPulsa(QPoint const &punto, bool bSumar);
    void EligeEn(QPoint const &punto, bool bSumar);
    void OnArrastra(QPoint const &punto);
    void OnSuelta();
    void CancelaGesto();
    void CreaTrackersRectSel(QRect const &rect);
    void PonRubberBand(QRect const &rect);
    void PonCursor(QPoint const &punto);
    VCControlFantasma *GetFantasmaEn(QPoint const &punto) const;
    VCWidgetTracker *GetTrackerEn(QPoint const &punto) const;
    VCWidgetTracker *GetPivoteEn(QPoint const &punto) const;
    QRect GetPivote(Qt::Edges bordes) const;
    Qt::Edges GetTipoRedimension(QPoint const &punto) const;

    // --- vctrackercontenedor_teclado.cpp ---
    bool OnTecla(QKeyEvent const *pTecla);
    bool OnEscape();
    void OnFlecha(Qt::Orientation orientacion, int nSentido, Qt::KeyboardModifiers modificadores);
    void ChangeTrackerToNextControl(int nSentido);

    VCContenedorControles *m_pContenedor = nullptr;
    QWidget *m_pHoja;                                    // a child, over the container
    QScrollArea *m_pArea = nullptr;                      // whose widget this is, if any
    std::vector<std::unique_ptr<VCControlFantasma>> m_fantasmas;     // as the container's controls
    VCWidgetTrackerGestor m_gestor {this};
    QRegion m_pintado;                                   // what the selection covered when last painted
    bool m_bSoloLectura = false;
    bool m_bMostrarDimCtrls = false;

    ETipoOperacion m_eOperacion = eNinguna;
    int m_nTipoNuevo = 0;
    VCContenedorControles::ESubtipoControl m_eSubtipoNuevo = VCContenedorControles::eSinSubtipo;

    EGesto m_eGesto = eSinGesto;                         // from a press to its release
    QPoint m_pulsado;
    Qt::Edges m_bordes;                                  // that the pressed handle moves
    bool m_bArrastrando = false;                         // the mouse has left the place of the press
    QRect m_rectGesto;                                   // being selected or drawn, or the container's new one
    QPointer<QRubberBand> m_pRubberBand;                 // shows it
    bool m_bPasoDeFlechas = false;                       // open until a key is released
    QList<std::pair<VCMapObjeto *, QRect>> m_layouts;    // the selected ones, and where they stood when the step began
};
