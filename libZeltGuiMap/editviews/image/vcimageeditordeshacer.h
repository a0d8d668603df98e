#pragma once
#include "vcimageeditoroperacion.h"
#include <QAction>
#include <QMenu>
#include <QUndoStack>

// The undo history of a canvas: the last 64 steps, or fewer if these need more than 256 MiB. A stroke saves only the
// squares of the picture that it changes, so its cost doesn't depend on the size of the picture.
class VCImageEditorDeshacer : public QObject
{
    Q_OBJECT
public:
    using EOperacionImagen = VCImageEditorOperacion::EOperacionImagen;
    static constexpr int nMaximoPasos = 64;
    static constexpr qint64 nMaximoBytes = 256 << 20;

    explicit VCImageEditorDeshacer(VCImageEditorCanvas *pCanvas);
    ~VCImageEditorDeshacer() override;

    // For a stroke: call the first function, then the second one for each rectangle before
    // drawing in it, and the third one at the end.
    void BeginAddOperacionDeshacer(EOperacionImagen eOperacion);
    void CalculaRectanguloDeshacer(QRect const &rect);
    void EndAddOperacionDeshacer();                      // no effect without a stroke
    EOperacionImagen GetPendiente() const { return m_ePendiente; }
    // For all other operations: call this before the picture changes. bEntera: saves the
    // whole picture, as no inverse operation exists.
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
    bool m_bDesbordada = false;                          // a step was dropped: the changes can't all be undone
    EOperacionImagen m_ePendiente = VCImageEditorOperacion::eNinguna;
    QRect m_rectPendiente;
    QHash<QPair<int, int>, QImage> m_cuadros;            // squares saved by the stroke; key: corner
};

// A menu with the steps that can be undone or redone, the next one first. Choosing one
// also undoes or redoes the steps before it.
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
