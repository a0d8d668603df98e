#pragma once
#include "shell/browsers/vnavegadortipado.h"
#include "vboundfieldedit.h"
#include <QKeyEvent>

class VBoundFieldEditBrowser : public VNavegadorTipado<VBoundFieldEdit>
{
    Q_OBJECT
    Q_PROPERTY(bool readOnly READ isReadOnly WRITE setReadOnly)
    Q_PROPERTY(QString text READ text)
    Q_PROPERTY(bool focus READ TieneFocoEditor)
public:
    explicit VBoundFieldEditBrowser(QWidget *pParent = nullptr, bool bFocoEnBoton = false)
        : VNavegadorTipado(pParent, bFocoEnBoton)
    {
        connect(m_pEditor, &VBoundFieldEdit::valueChanged, this, &VBoundFieldEditBrowser::valueChanged);
    }

    void Init(VCMapObjeto const *pObjeto, VCProcesador *pProcesador) { m_pEditor->Init(pObjeto, pProcesador); }
    QString text() const { return m_pEditor->text(); }

    // Up and Down are the editor's, which moves in its list of hits with them.
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override
    {
        const int nTecla = pEvento->type() == QEvent::KeyPress ? static_cast<QKeyEvent *>(pEvento)->key() : 0;
        return nTecla != Qt::Key_Up && nTecla != Qt::Key_Down && VNavegadorTipado::eventFilter(pObjeto, pEvento);
    }

public slots:
    void onEditingFinished() { m_pEditor->onEditingFinished(); }
    bool getMasterRegister(VRegister *pRegister) { return m_pEditor->getMasterRegister(pRegister); }
    bool setMasterRegister(VRegister *pRegister) { return m_pEditor->setMasterRegister(pRegister); }
    void updateListDataView() { m_pEditor->updateListDataView(); }
    bool hasListDataView() { return m_pEditor->hasListDataView(); }
    void showPopup() { m_pEditor->showPopup(); }
    void hidePopup() { m_pEditor->hidePopup(); }
    void clear() { m_pEditor->clear(); }
    void selectAll() { m_pEditor->selectAll(); }
    void stepDown() { m_pEditor->stepDown(); }
    void stepUp() { m_pEditor->stepUp(); }

signals:
    void valueChanged();
};
