#pragma once
#include "design/canvas/vccontenedorcontroles.h"
#include "vcwidgettrackergestor.h"
#include <vector>

class QRubberBand;
class QScrollArea;

// Lets the user edit a form or a section of a report with mouse and keyboard. This widget contains the container with the
// controls, and has some space for its handles on the right and below. It handles all input: the controls' widgets get
// none. The selection is painted on a transparent widget above them.
class VCTrackerContenedor : public QWidget
{
    Q_OBJECT
public:
    enum ETipoOperacion { eNinguna, eNuevoControl };

    explicit VCTrackerContenedor(QWidget *pParent);
    ~VCTrackerContenedor() override;

    // Call this once, before all other functions. Takes ownership.
    void SetContenedor(VCContenedorControles *pContenedor);
    // Makes this widget the content of a scroll area. Then the container has handles, and
    // users can start a selection outside of it.
    void PonEnScrollArea(QScrollArea *pArea);
    // Creates all controls again. Selected ones that still exist remain selected.
    void SetMapObjetoContenedor(VCMapObjeto *pObjeto);
    void ActualizaMapControles(QList<VCMapObjeto *> const &objetos);         // creates only these again
    void ResizeToWidget();

    VCContenedorControles *GetContenedor() const { return m_pContenedor; }
    VCWidgetTrackerGestor &GetGestor() { return m_gestor; }
    VCControlFantasma *BuscaFantasma(VCMapObjeto const *pObjeto) const;

    void SetSoloLectura(bool bSoloLectura);
    bool EsEditable() const;
    void SetGridEnabled(bool bGrid) { m_pContenedor->SetGridEnabled(bGrid); }
    void SetMostrarDimCtrls(bool bMostrar);

    // --- The selection. If no control is selected, the container is. ---
    QList<VCMapObjeto *> GetMapObjetosSeleccionados() const;
    // Selects only these controls. The first one becomes the leader (see VCWidgetTrackerGestor).
    void SeleccionaMapControles(QList<VCMapObjeto *> const &objetos);
    void AnunciaSeleccion();
    void OlvidaSeleccion();                              // doesn't emit SeleccionChanged
    std::optional<QRect> GetRectLider() const;           // the new rectangle while the user drags the leader

    // --- Changes ---
    void SetOperacionNinguna();
    void SetOperacionNewControl(int nTipo, VCContenedorControles::ESubtipoControl eSubtipo = VCContenedorControles::eSinSubtipo);
    // Adds the controls for some fields, one below the other. Without punto, they are added below the selection, or else
    // below all controls. False: nothing was added.
    bool AddCampos(QByteArrayList const &formulas, std::optional<QPoint> punto = std::nullopt);
    void RedimensionaContenedor(QSize const &size, QString const &szPaso);
    // For VCWidgetTrackerGestor.
    void AbrePaso(QString const &szTexto);
    void CierraPaso();
    void DeleteMapControles(QList<VCMapObjeto *> const &objetos);
    QRect AjustaRectToContenedor(QRect const &rect, bool bRedimension) const;
    QPoint AjustaPosicion(QRect const &rect) const;

signals:
    void OperacionChanged(int nOperacionActual);
    void SeleccionChanged(VCMapObjeto *pMapObjeto);      // the selection's leader, or the container
    void TrackersChanged();                              // the selection or its rectangles have changed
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

    // --- vctrackercontenedor_raton.cpp; points are relative to this widget ---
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
    QWidget *m_pHoja;                                    // child above the container; shows the selection
    QScrollArea *m_pArea = nullptr;                      // the scroll area with this widget; may be null
    std::vector<std::unique_ptr<VCControlFantasma>> m_fantasmas;     // in the order of the container's controls
    VCWidgetTrackerGestor m_gestor {this};
    QRegion m_pintado;                                   // area of the selection when it was last painted
    bool m_bSoloLectura = false;
    bool m_bMostrarDimCtrls = false;

    ETipoOperacion m_eOperacion = eNinguna;
    int m_nTipoNuevo = 0;
    VCContenedorControles::ESubtipoControl m_eSubtipoNuevo = VCContenedorControles::eSinSubtipo;

    EGesto m_eGesto = eSinGesto;                         // from a press of the mouse button to its release
    QPoint m_pulsado;
    Qt::Edges m_bordes;                                  // edges that the pressed handle moves
    bool m_bArrastrando = false;                         // true: the mouse has moved since the press
    QRect m_rectGesto;                                   // area selected or drawn, or the container's new size
    QPointer<QRubberBand> m_pRubberBand;                 // shows m_rectGesto
    bool m_bPasoDeFlechas = false;                       // true: a step for arrow keys is open until a key release
    QList<std::pair<VCMapObjeto *, QRect>> m_layouts;    // selected layouts, with their rectangles before the step
};
