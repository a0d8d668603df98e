#pragma once
#include "shell/itemviews/vctreeview.h"

// The lines of a process. Typing doesn't search in them.
class VCInstruccionesTreeView : public VCTreeView
{
    Q_OBJECT
public:
    explicit VCInstruccionesTreeView(QWidget *pParent = nullptr);

    void keyboardSearch(QString const &) override {}
    // Call after setModel(). Shows these columns before the text, as narrow ones, and hides all others.
    void SetColumnasMargen(QList<int> const &anColumnas);
};
