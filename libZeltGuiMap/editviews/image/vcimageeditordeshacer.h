#pragma once
#include "vcimageeditoroperacion.h"
#include <QAction>
#include <QMenu>
#include <QUndoStack>

// The history of a canvas: at most 64 steps, and of those the latest that fit in 256 MiB. A stroke keeps the squares of the
// picture that it touches, each copied before its first change, so its cost doesn't grow with the picture.
class VCImageEditorDeshacer : public QObject
{
    Q_OBJECT
public:
    using EOperacionImagen = VCImageEditorOperacion::EOperacionImagen;
    static constexpr int nMaximoPasos = 64;
    static constexpr qint64 nMaximoBytes = 256 << 20;

    explicit VCImageEditorDeshacer(VCImageEditorCanvas *pCanvas);
    ~VCImageEditorDeshacer() override;

    // A stroke: begin, tell each rectangle before painting in it, end.
    void BeginAddOperacionDeshacer(EOperacionImagen eOperacion);
    void CalculaRectanguloDeshacer(QRect const &rect);
    void EndAddOperacionDeshacer();                      // nothing when there is no stroke
    EOperacionImagen GetPendiente() const { return m_ePendiente; }
    // Any other step, before the picture changes. bEntera: no inverse would bring it back.
    void AddOperacionDeshacer(EOperacionImagen eOperacion, bool bEntera = false);

    QUndoStack *GetPila() { return &m_pila; }
    VCImageEditorOperacion const *GetOperacion(int n) const { return static_cast<VCImageEditorOperacion const *>(m_pila.command(n)); }
    qint64 GetBytes() const;

    QAction *CreaActionDeshacer(QObject *pParent) { return CreaAction(true, pParent); }
    QAction *CreaActionRehacer(QObject *pParent) { return CreaAction(false, pParent); }

public slots:
    void Deshacer(int nNivel = 1);                       // negative: all
    void Rehacer(int nNivel = 1);
    void UpdateActions();

signals:
    void EnableDeshacerChanged(bool bEnabled);
    void EnableRehacerChanged(bool bEnabled);
    void TextoDeshacerChanged(QString szTexto);
    void TextoRehacerChanged(QString szTexto);
    void Changed();

private:
    QAction *CreaAction(bool bDeshacer, QObject *pParent);
    void Apila(VCImageEditorOperacion *pOperacion);
    void HazSitio(qint64 nBytes);

    VCImageEditorCanvas *m_pCanvas;
    QUndoStack m_pila;
    bool m_bDesbordada = false;                          // a step was dropped: undoing the rest leaves the picture changed
    EOperacionImagen m_ePendiente = VCImageEditorOperacion::eNinguna;
    QRect m_rectPendiente;
    QHash<QPair<int, int>, QImage> m_cuadros;            // of the stroke, by their corners
};

// The steps to undo or to redo, the nearest first; choosing one goes through all up to it.
class VCMenuDeshacer : public QMenu
{
public:
    VCMenuDeshacer(VCImageEditorDeshacer *pDeshacer, bool bDeshacer);
    void UpdateItems();
    void OnAction(QAction *pAction);

private:
    VCImageEditorDeshacer *m_pDeshacer;
    bool m_bDeshacer;
};

class VCActionDeshacer : public QAction
{
public:
    VCActionDeshacer(VCImageEditorDeshacer *pDeshacer, bool bDeshacer, QObject *pParent);
    void SetTextSlot(QString const &szText) { setText(szText); }

private:
    VCMenuDeshacer m_menu;
};
