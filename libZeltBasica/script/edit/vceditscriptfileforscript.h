#pragma once
#include "boxes/files/vcbankfile.h"
#include "vceditforscript.h"

// Edits a file of a project.
class VCEditScriptFileForScript : public VCEditForScript
{
    Q_OBJECT
public:
    VCEditScriptFileForScript(VCBankFile *pFichero, QObject *pParent) : VCEditForScript(pFichero, pParent), m_pFichero(pFichero) {}

public slots:
    QString text() const { return QString::fromUtf8(m_pFichero->m_baContenido); }
    void setText(QString const &szText)
    {
        SiSeDeja([&] {
            m_pFichero->AseguraModificable();
            QMutexLocker cierre(&m_pFichero->m_mutex);
            m_pFichero->m_baContenido = szText.toUtf8();
            cierre.unlock();
            m_pFichero->SetModified();
        });
    }

private:
    VCBankFile *const m_pFichero;
};
