#pragma once
#include "vcimageeditoroperacion.h"
#include <QPen>
#include <QPointer>
#include <QWidget>
#include <functional>

class QRubberBand;
class QScrollArea;
class VCImageEditorDeshacer;

// Shows a picture, magnified on a checkerboard, and lets the user draw in it. Each change is an undo step. Pictures with a
// palette or with 32 bits per pixel keep their format; others are converted before drawing.
class VCImageEditorCanvas : public QWidget
{
    Q_OBJECT
public:
    enum EHerramienta { eLapiz, ePincel, eRellenar, eGoma, eCuentagotas, eRectangulo, eLupa, NumeroHerramientas };

    explicit VCImageEditorCanvas(QScrollArea *pParent);

    void setImage(VCImagen *pImagen);                    // not owned; keeps the undo history
    VCImagen *GetImagen() { return m_pImagen ? m_pImagen.data() : &m_imagenInterna; }
    VCImageEditorDeshacer *GetDeshacer() const { return m_pDeshacer; }
    bool TieneTransparencia() { return GetImagen()->TieneTransparencia(); }
    bool TienePaleta() { return GetImagen()->TienePaleta(); }
    int BuscaColorEnPaleta(QRgb nColor) { return GetImagen()->GetPaleta().indexOf(nColor); }
    void UpdateImagen();

    void SetSoloLectura(bool bSoloLectura);
    bool EsSoloLectura() const { return m_bSoloLectura; }
    void changeToTool(int nTool);
    void SetPen(QPen const &pen) { m_pen = pen; }        // the shape of brush, eraser and rectangle
    void setColorDraw1(QColor const &color);             // colour of the left mouse button; ignored if not in the palette
    void setColorDraw2(QColor const &color);
    QColor getColorDraw1() const { return m_color1; }
    QColor getColorDraw2() const { return m_color2; }

    void setZoomFactor(int nZoom);
    int getZoomFactor() const { return m_nZoom; }
    void setMaxZoom(int nZoom) { m_nZoomMaximo = nZoom; }        // limit for the magnifier; -1: none
    void showGrid(bool bVer);

    bool importarImage(QString const &szSenda);
    bool exportarImage(QString const &szSenda);          // the suffix selects the format; without one: PNG
    void Cortar();
    void Copiar();
    void Pegar();
    void mirrorHorizontal(bool bDeshacer);               // bDeshacer: makes an undo step
    void mirrorVertical(bool bDeshacer);
    void rotar(double dGrados, bool bDeshacer);          // clockwise
    void setFormato(VCImagen::EFormatoImagen eFormato);
    VCImagen::EFormatoImagen getFormato() { return GetImagen()->getFormato(); }
    void ShowDlgPropImg();

    static void PintaDamero(QPixmap &pixmap);
    static void Avisa(QWidget *pParent, bool bFallo, QString const &szTexto);

    bool m_bModificada = false;

signals:
    void toolChanged(int nTool);
    void colorDraw1Changed(QColor const &color1);        // emitted by the colour picker
    void colorDraw2Changed(QColor const &color2);
    void zoomChanged(int nZoomFactor);                   // emitted by the magnifier
    void showGridEnabled(bool bShowGrid);

protected:
    void paintEvent(QPaintEvent *pEvento) override;

    // --- The tools (vcimageeditorcanvas_herramientas.cpp) ---
    void mousePressEvent(QMouseEvent *pEvento) override;
    void mouseMoveEvent(QMouseEvent *pEvento) override;
    void mouseReleaseEvent(QMouseEvent *pEvento) override;
    void mouseDoubleClickEvent(QMouseEvent *) override {}

private:
    void UpdateBackground();
    void UpdateScrollBars();
    bool AdmiteColor(QColor const &color);               // false: has shown the user why
    void MensajeColorNoEsDeLaPaleta();
    void Sustituye(VCImageEditorOperacion::EOperacionImagen eOperacion, VCImagen const &nueva);

    QPoint GetPosSinZoom(QPoint const &pos) const { return {pos.x() / m_nZoom, pos.y() / m_nZoom}; }
    QRect GetRectSinZoom(QRect const &rect) const { return {GetPosSinZoom(rect.topLeft()), GetPosSinZoom(rect.bottomRight())}; }
    QColor ColorBoton(QMouseEvent const *pEvento) const;
    void EmpiezaTrazo(VCImageEditorOperacion::EOperacionImagen eOperacion);
    void SigueTrazo(QMouseEvent const *pEvento);
    void Pinta(QRect const &rect, QPen pen, std::function<void(QPainter &)> const &pinta);
    void SetImageRect(QRect const &rect, QColor const &color);
    void SetImageArea(QPoint const &pos, QColor const &color);
    void TomaColor(QMouseEvent const *pEvento);
    void UsaLupa(QMouseEvent const *pEvento);

    QScrollArea *m_pArea;
    QPointer<VCImagen> m_pImagen;
    VCImagen m_imagenInterna;                            // edited while m_pImagen is null
    VCImageEditorDeshacer *m_pDeshacer;
    QRubberBand *m_pBanda;
    QColor m_color1;
    QColor m_color2;
    QPen m_pen;
    QPoint m_ultimo;                                     // widget coordinates: last point of a stroke, first corner of a rectangle
    int m_nZoom = 1;
    int m_nZoomMaximo = -1;
    int m_nHerramienta = eLapiz;
    int m_nHerramientaAnterior = eLapiz;                 // selected again after the colour picker
    bool m_bRejilla = true;
    bool m_bSoloLectura = false;
};
