#pragma once
#include "shell/browsers/vabstractbrowser.h"
#include <QImage>

class QAction;
class QActionGroup;
class VCImagen;
class VImageWidget;

// A picture that can be chosen from a file, cut, copied and pasted; shown in one of several ways.
class VImageEdit : public VAbstractBrowser
{
    Q_OBJECT
    Q_PROPERTY(bool readOnly READ isReadOnly WRITE setReadOnly)
    Q_PROPERTY(bool modified READ isModified WRITE setModified)
    Q_PROPERTY(bool focus READ TieneFoco)
public:
    VImageEdit(QWidget *pParent, bool bMarco, Qt::Alignment alineacionBoton);

    VImageWidget *GetImageWidget() const { return m_pImageWidget; }      // its menu opens once its policy says so
    QImage const &GetImage() const { return m_imagen; }
    void SetImage(QImage const &imagen);                  // as read: neither a change nor news
    bool isReadOnly() const { return m_bSoloLectura; }
    void setReadOnly(bool bSoloLectura);
    bool isModified() const { return m_bModificada; }     // by the user or a script, until somebody clears it
    void setModified(bool bModificada) { m_bModificada = bModificada; }
    bool TieneFoco() const;

    void onPressBrowser() override { onElegirImagen(); }
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

public slots:
    int viewMode() { return m_nAspecto; }
    void setViewMode(int nMode);
    QObject *image();                                     // a copy, the editor's
    void setImage(VCImagen *pImagen);
    void cut() { onCortarImagen(); }
    void copy() { onCopiarImagen(); }
    void paste() { onPegarImagen(); }
    bool canPaste();

signals:
    void imageChanged();

private slots:
    void onElegirImagen();
    void onCortarImagen();
    void onCopiarImagen();
    void onPegarImagen();

private:
    bool EsEditable() const { return !m_bSoloLectura && isEnabled(); }
    void Cambia(QImage const &imagen);
    void Muestra();

    VImageWidget *m_pImageWidget;                         // owned; paints m_imagen
    QImage m_imagen;
    bool m_bModificada = false;
    bool m_bSoloLectura = false;
    int m_nAspecto;
    QActionGroup *m_pGrupoEscala;
    QAction *m_pElegir, *m_pCortar, *m_pPegar;
};
