#pragma once
#include <QDateTime>
#include <QObject>

class QScriptEngine;
class VCBankItem;

// The script class VBankItemInfo: a file or folder of a box (infoscript.h).
class VCInfoBankItemForScript : public QObject
{
    Q_OBJECT
public:
    explicit VCInfoBankItemForScript(VCBankItem const *pItem = nullptr);
    static VCInfoBankItemForScript *Nulo();
    static VCInfoBankItemForScript *De(VCBankItem const *pItem);             // Nulo() for null

public slots:
    bool isNull() const { return this == Nulo(); }
    int count() const { return Items().size(); }
    QObject *itemInfo(int nIndex) const { return De(Items().value(nIndex)); }
    QObject *itemInfo(QString const &szName) const;
    QObject *parentItemInfo() const;
    bool isDir() const;
    QString name() const;
    QString extension() const;
    QDateTime lastModified() const;
    QByteArray content() const;
    QString contentText() const;

private:
    QList<VCBankItem *> Items() const;                    // empty for a file

    VCBankItem const *const m_pItem;
};

void registerVBankItemInfoClass(QScriptEngine *pMotor);
