#pragma once
#include "shell/itemviews/vctreeview.h"

// The lines of a process. Typing does not jump between them.
class VCInstruccionesTreeView : public VCTreeView
{
    Q_OBJECT
public:
    explicit VCInstruccionesTreeView(QWidget *pParent = nullptr);

    void keyboardSearch(QString const &) override {}
    // Once it has its model: these columns stand narrow in front of the text, and no other one is seen.
    void SetColumnasMargen(QList<int> const &anColumnas);
};
