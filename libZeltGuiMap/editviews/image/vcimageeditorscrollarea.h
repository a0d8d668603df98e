/*
 * Stands between the image editor and its canvas. Calls go straight to the canvas, which holds the
 * picture, the colours, the zoom and the modified flag, so the only state here is the pointer to
 * it. Signals take the opposite way, through the connections made in the constructor.
 */
#pragma once
#include "vcimageeditorcanvas.h"
#include <QScrollArea>

// Contains the canvas, and forwards its functions and signals.
class VCImageEditorScrollArea : public QScrollArea
{
    Q_OBJECT
public:
    explicit VCImageEditorScrollArea(QWidget *pParent);

    // For what has no forwarding function, such as the undo history.
    VCImageEditorCanvas *GetCanvas() const { return m_pCanvas; }
    void SetImagen(VCImagen *pImagen) { m_pCanvas->setImage(pImagen); }
    VCImagen *GetImagen() const { return m_pCanvas->GetImagen(); }
    // Sets the member directly, so no signal reports the change.
    void SetImagenModified(bool bModificada) { m_pCanvas->m_bModificada = bModificada; }
    bool IsImagenModified() const { return m_pCanvas->m_bModificada; }
    bool tieneTransparencia() const { return m_pCanvas->TieneTransparencia(); }
    bool tienePaleta() const { return m_pCanvas->TienePaleta(); }
    void SetSoloLectura(bool bSoloLectura) { m_pCanvas->SetSoloLectura(bSoloLectura); }

    void changeToTool(int nTool) { m_pCanvas->changeToTool(nTool); }
    void setColorDraw1(QColor const &color) { m_pCanvas->setColorDraw1(color); }
    void setColorDraw2(QColor const &color) { m_pCanvas->setColorDraw2(color); }
    QColor getColorDraw1() const { return m_pCanvas->getColorDraw1(); }
    QColor getColorDraw2() const { return m_pCanvas->getColorDraw2(); }
    void setZoomFactor(int nZoom) { m_pCanvas->setZoomFactor(nZoom); }
    int getZoomFactor() const { return m_pCanvas->getZoomFactor(); }
    void setMaxZoom(int nZoom) { m_pCanvas->setMaxZoom(nZoom); }

    bool importarImage(QString const &szSenda) { return m_pCanvas->importarImage(szSenda); }
    bool exportarImage(QString const &szSenda) { return m_pCanvas->exportarImage(szSenda); }
    // Positive angles turn to the right. The second argument is true here, but false when an undo
    // step rotates the canvas. The function can be const because it changes the canvas, not the
    // pointer.
    void girar(double dGrados) const { m_pCanvas->rotar(dGrados, true); }
    void girar90Left() const { girar(-90); }
    void girar90Right() const { girar(90); }
    void mirrorHorizontal() { m_pCanvas->mirrorHorizontal(true); }
    void mirrorVertical() { m_pCanvas->mirrorVertical(true); }
    void setFormato(VCImagen::EFormatoImagen eFormato) { m_pCanvas->setFormato(eFormato); }
    VCImagen::EFormatoImagen getFormato() { return m_pCanvas->getFormato(); }

public slots:
    void Cortar() { m_pCanvas->Cortar(); }
    void Copiar() { m_pCanvas->Copiar(); }
    void Pegar() { m_pCanvas->Pegar(); }

signals:
    void toolChanged(int nTool);
    void colorDraw1Changed(QColor const &color1);
    void colorDraw2Changed(QColor const &color2);
    void zoomChanged(int nZoomFactor);
    void showGridEnabled(bool bShowGrid);

private:
    // Set once, in the constructor, so the functions above use it without a check for null.
    VCImageEditorCanvas *m_pCanvas;
};
