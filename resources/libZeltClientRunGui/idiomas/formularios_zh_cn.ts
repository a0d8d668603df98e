<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCLocalizadorDlg</name>
    <message>
        <source>Introduzca datos de búsqueda:</source>
        <translation>请输入查找内容：</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>关闭</translation>
    </message>
    <message>
        <source>Indices:</source>
        <translation>索引：</translation>
    </message>
    <message>
        <source>No se ha podido leer la ficha seleccionada</source>
        <translation>无法读取所选记录</translation>
    </message>
</context>
<context>
    <name>VCPVControlFicha</name>
    <message>
        <source>El subformulario QML %1 no es de la misma tabla que el formulario principal</source>
        <translation>QML 子表单 %1 与主表单不属于同一个表</translation>
    </message>
    <message>
        <source>El subformulario %1 no es de la misma tabla que el formulario principal</source>
        <translation>子表单 %1 与主表单不属于同一个表</translation>
    </message>
    <message>
        <source>No se ha podido bloquear la ficha de %1</source>
        <translation>无法锁定%1的记录</translation>
    </message>
    <message>
        <source>Bloqueo de ficha</source>
        <translation>记录锁定</translation>
    </message>
    <message>
        <source>Error al iniciar transacción</source>
        <translation>无法启动事务</translation>
    </message>
    <message>
        <source>Modificación ficha %1</source>
        <translation>修改%1的记录</translation>
    </message>
    <message>
        <source>Ficha ocupada</source>
        <translation>记录正在使用中</translation>
    </message>
    <message>
        <source>No se han podido guardar los cambios: la transacción ha sido deshecha.</source>
        <translation>无法保存更改：事务已被撤销。</translation>
    </message>
</context>
<context>
    <name>VCPVControlFormulario</name>
    <message>
        <source>Extender ficha</source>
        <translation>扩展记录</translation>
    </message>
    <message>
        <source>Crear extensión: %1</source>
        <translation>创建扩展：%1</translation>
    </message>
    <message>
        <source>Eliminar extensión: %1</source>
        <translation>删除扩展：%1</translation>
    </message>
    <message>
        <source>¿Está seguro de crear la extensión %1?</source>
        <translation>确定要创建扩展 %1 吗？</translation>
    </message>
    <message>
        <source>¿Está seguro de eliminar la extensión %1?</source>
        <translation>确定要删除扩展 %1 吗？</translation>
    </message>
    <message>
        <source>Extensión de ficha</source>
        <translation>记录扩展</translation>
    </message>
    <message>
        <source>Eliminar ficha de extensión</source>
        <translation>删除扩展记录</translation>
    </message>
    <message>
        <source>Baja ficha %1</source>
        <translation>删除%1的记录</translation>
    </message>
    <message>
        <source>Error al dar de baja ficha de: %1</source>
        <translation>无法删除 %1 的记录</translation>
    </message>
    <message>
        <source>Alta ficha %1</source>
        <translation>新增%1的记录</translation>
    </message>
    <message>
        <source>Elimina ficha %1</source>
        <translation>删除%1的记录</translation>
    </message>
    <message>
        <source>Error al dar alta de ficha de: %1</source>
        <translation>无法向 %1 添加记录</translation>
    </message>
    <message>
        <source>Error al eliminar ficha de: %1</source>
        <translation>无法删除 %1 的记录</translation>
    </message>
    <message>
        <source>Error al modificar ficha de: %1</source>
        <translation>无法修改 %1 的记录</translation>
    </message>
    <message>
        <source>Error. Formulario incluido dentro de si mismo</source>
        <translation>错误。表单包含了自身</translation>
    </message>
    <message>
        <source>Hay %1 operaciones en la transacción.</source>
        <translation>事务中有 %1 个操作。</translation>
    </message>
    <message>
        <source>La ficha de %1 está vacía.

Rellene algún campo..</source>
        <translation>%1的记录为空。

请填写某个字段。</translation>
    </message>
    <message>
        <source>La ficha de %1 ha cambiado. ¿Está seguro de cancelarla?</source>
        <translation>%1的记录已更改。确定要放弃更改吗？</translation>
    </message>
    <message>
        <source>La ficha de %1 ha cambiado. ¿Modificar?</source>
        <translation>%1的记录已更改。要保存吗？</translation>
    </message>
    <message>
        <source>La ficha de %1 ha cambiado.</source>
        <translation>%1的记录已更改。</translation>
    </message>
    <message>
        <source>La transacción de esta ficha ha sido deshecha. Ciérrela y vuelva a abrirla.</source>
        <translation>此记录的事务已被撤销。请关闭后重新打开。</translation>
    </message>
    <message>
        <source>¿Confirma alta de %1?</source>
        <translation>确认添加新的%1吗？</translation>
    </message>
    <message>
        <source>¿Eliminar %1?</source>
        <translation>删除%1吗？</translation>
    </message>
    <message>
        <source>¿Está seguro de deshacer todos los cambios?</source>
        <translation>确定要撤销所有更改吗？</translation>
    </message>
    <message>
        <source>Ya existe en %1</source>
        <translation>已存在于%1</translation>
    </message>
    <message>
        <source>Alta ficha</source>
        <translation>新增记录</translation>
    </message>
    <message>
        <source>Crea la ficha de extensión: %1</source>
        <translation>创建扩展记录：%1</translation>
    </message>
    <message>
        <source>Elimina la ficha de extensión: %1</source>
        <translation>删除扩展记录：%1</translation>
    </message>
    <message>
        <source>Ya existe como %1</source>
        <translation>已作为%1存在</translation>
    </message>
    <message>
        <source>Si acepta de nuevo, se guardará lo que usted ha escrito.</source>
        <translation>如果再次确定，将保存您输入的内容。</translation>
    </message>
</context>
<context>
    <name>VCPaginaQML</name>
    <message>
        <source>Errores en %1: %2</source>
        <translation>%1 中的错误：%2</translation>
    </message>
</context>
<context>
    <name>VTreeWidget</name>
    <message>
        <source>No se ha podido leer la ficha seleccionada</source>
        <translation>无法读取所选记录</translation>
    </message>
    <message>
        <source>Permite dar de alta una ficha de la tabla seleccionada</source>
        <translation>在所选表中新增记录</translation>
    </message>
    <message>
        <source>&amp;Baja de ficha</source>
        <translation>删除记录(&amp;B)</translation>
    </message>
    <message>
        <source>Permite dar de baja las fichas seleccionadas de la tabla seleccionada</source>
        <translation>从所选表中删除所选记录</translation>
    </message>
    <message>
        <source>&amp;Modificación de ficha</source>
        <translation>编辑记录(&amp;M)</translation>
    </message>
    <message>
        <source>Permite modificar una ficha de la tabla seleccionada</source>
        <translation>修改所选表的记录</translation>
    </message>
    <message>
        <source>&amp;Alta de %1</source>
        <translation>新增%1(&amp;A)</translation>
    </message>
    <message>
        <source>Nuevo subítem</source>
        <translation>新建子项</translation>
    </message>
    <message>
        <source>Nuevo ítem</source>
        <translation>新建项</translation>
    </message>
</context>
</TS>
