#pragma once
#include "editviews/base/objetovivo.h"
#include <QMainWindow>
#include <QPen>
#include <memory>

class QActionGroup;
class QComboBox;
class QToolButton;
class VCImageEditorScrollArea;
class VCImagen;
class VCPaletaWidget;
class VCSelectorImagenes;

// The image editor: a canvas with two toolbars. One contains tools, colours and shapes,
// the other the commands for the whole picture.
class VCImageEditor : public QMainWindow
{
    Q_OBJECT
public:
    explicit VCImageEditor(QWidget *pParent = nullptr);
    ~VCImageEditor() override;

    // Replace an empty picture by a transparent square. SetImagenInterna() also takes ownership of the picture.
    void SetImagenExterna(VCImagen *pImagen);
    void SetImagenInterna(VCImagen *pImagen);
    VCImagen *GetImagen() const;
    void SetSoloLectura(bool bSoloLectura);
    void CedeTeclasDeEdicion();                          // removes its undo and clipboard keys: the window has its own
    void setZoomFactor(int nZoom);
    QColor GetColorDraw1PorDefecto() const { return GetColorPorDefecto(Qt::black, 0); }
    QColor GetColorDraw2PorDefecto() const { return GetColorPorDefecto(Qt::white, 1); }

    VCImageEditorScrollArea *const m_pScrollArea;
    VCObjetoVivo m_pMapObjeto;                           // marked as modified at every change; may be null
    static inline QString m_szLastPath = QStringLiteral(".");

public slots:
    void ChangeToTool(QAction *pAction);
    void onToolChanged(int nTool);
    void onAmpliarZoom();
    void onReducirZoom();
    void onZoomChanged(int nEntrada) { setZoomFactor(nEntrada + 1); }
    void UpdateZoom(int nZoom);
    void onShowGrid(bool bVer);
    void onShowGridEnabled(bool bEnabled);
    void onImportarImage();
    void onExportarImage();
    void onMirrorHorizontal();
    void onMirrorVertical();
    void onGirar90Left();
    void onGirar90Right();
    void onPropiedades();
    void OnCortar();
    void OnCopiar();
    void OnPegar();
    void UpdateUserInterface();
    void OnMapObjetoModified();

    // --- Colours and shapes (vcimageeditor_colores.cpp) ---
    void onPaletaColorLeft();
    void onPaletaColorRight();
    void onTransparenteColorLeft() { setColorDraw1(QColor(0, 0, 0, 0)); }
    void onTransparenteColorRight() { setColorDraw2(QColor(0, 0, 0, 0)); }
    void setColorDraw1(QColor const &color);
    void setColorDraw2(QColor const &color);
    void updateColorDraw1(QColor const &color);
    void updateColorDraw2(QColor const &color);

private:
    using PonColor = void (VCImageEditor::*)(QColor const &);
    struct Formas
    {
        QList<QPen> pens;
        VCSelectorImagenes *pSelector;
        QAction *pAction;                                // the selector's action in the toolbar
    };

    void CreaBarraHerramientas();
    void CreaBarraDibujo();
    void AddAccionesZoom(QToolBar *pBarra);
    void AddAccionesEdicion(QToolBar *pBarra);

    QToolButton *AddBotonColor(QToolBar *pBarra, QString const &szTexto, void (VCImageEditor::*pElige)(),
                               void (VCImageEditor::*pTransparente)());
    QColor GetColorPorDefecto(QColor const &preferido, int nEntrada) const;
    void PideColor(QColor color, QToolButton *pBoton, PonColor pPon);
    bool EligeColor(QColor &color);
    void MuestraPaletaImagen(QColor const &color, QWidget *pBoton);
    void CompruebaColorDraw();
    void AddFormas(QToolBar *pBarra, int nTool, QList<QPen> const &pens);
    void UpdateFormas(int nTool);

    std::unique_ptr<VCImagen> m_pImagenInterna;
    QActionGroup *m_pHerramientas;                       // in the order of VCImageEditorCanvas::EHerramienta
    QList<QAction *> m_modifican;
    QList<QAction *> m_deEdicion;
    QList<QAction *> m_transparentes;
    QAction *m_pActionAmpliar, *m_pActionReducir, *m_pActionRejilla;
    QComboBox *m_pZoom;
    QToolButton *m_pBotonColor1, *m_pBotonColor2;
    QMap<int, Formas> m_formas;                          // key: tool
    QList<QColor> m_coloresPaleta;
    std::unique_ptr<VCPaletaWidget> m_pPaleta;           // shows m_coloresPaleta
};
