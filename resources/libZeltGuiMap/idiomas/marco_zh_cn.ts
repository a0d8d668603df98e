<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>Crear %1</source>
        <translation>创建 %1</translation>
    </message>
    <message>
        <source>Modificar %1 %2</source>
        <translation>修改 %1 %2</translation>
    </message>
    <message>
        <source>Borrar %1 %2</source>
        <translation>删除 %1 %2</translation>
    </message>
    <message>
        <source>Pegar en %1 %2</source>
        <translation>粘贴到 %1 %2</translation>
    </message>
    <message>
        <source>Orden físico en %1 %2</source>
        <translation>%1 %2 中的物理顺序</translation>
    </message>
    <message>
        <source>Crear objeto(s) en %1</source>
        <translation>在 %1 中创建对象</translation>
    </message>
    <message>
        <source>Borrar objeto(s) de %1</source>
        <translation>从 %1 中删除对象</translation>
    </message>
    <message>
        <source>Mover objeto de %1</source>
        <translation>移动 %1 的对象</translation>
    </message>
    <message>
        <source>Modificar carpeta de %1</source>
        <translation>修改 %1 的文件夹</translation>
    </message>
    <message>
        <source>Mover carpeta de %1</source>
        <translation>移动 %1 的文件夹</translation>
    </message>
    <message>
        <source>Cortar en %1</source>
        <translation>在 %1 中剪切</translation>
    </message>
    <message>
        <source>Pegar en %1</source>
        <translation>粘贴到 %1</translation>
    </message>
</context>
<context>
    <name>VCAbrirSolucionDlg</name>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Abrir solución</source>
        <translation>打开解决方案</translation>
    </message>
    <message>
        <source>&amp;Nueva solución...</source>
        <translation>新建解决方案(&amp;N)...</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
</context>
<context>
    <name>VCDlgGaleriaObjetos</name>
    <message>
        <source>Galería de objetos</source>
        <translation>对象库</translation>
    </message>
</context>
<context>
    <name>VCGaleriaObjetos</name>
    <message>
        <source>Modo arbolado</source>
        <translation>树状模式</translation>
    </message>
    <message>
        <source>Muestra los objetos en un árbol agrupados por funcionalidad</source>
        <translation>按功能分组，以树状显示对象</translation>
    </message>
    <message>
        <source>Modo lista</source>
        <translation>列表模式</translation>
    </message>
    <message>
        <source>Muestra todos los objetos en una lista</source>
        <translation>以列表显示所有对象</translation>
    </message>
    <message>
        <source>Modo iconos</source>
        <translation>图标模式</translation>
    </message>
    <message>
        <source>Muestra los objetos en una cuadrícula</source>
        <translation>以网格显示对象</translation>
    </message>
    <message>
        <source>Ver ayuda</source>
        <translation>显示帮助</translation>
    </message>
    <message>
        <source>Crear objeto</source>
        <translation>创建对象</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Documentación pendiente</source>
        <translation>暂无文档</translation>
    </message>
</context>
<context>
    <name>VCGaleriaObjetosModel</name>
    <message>
        <source>Datos</source>
        <translation>数据</translation>
    </message>
    <message>
        <source>Principal</source>
        <translation>主要</translation>
    </message>
    <message>
        <source>Interfaz</source>
        <translation>界面</translation>
    </message>
    <message>
        <source>Vistas de datos</source>
        <translation>数据视图</translation>
    </message>
    <message>
        <source>Búsquedas</source>
        <translation>查找</translation>
    </message>
    <message>
        <source>Ejecución</source>
        <translation>执行</translation>
    </message>
    <message>
        <source>Otros objetos</source>
        <translation>其他对象</translation>
    </message>
    <message>
        <source>Galería de objetos</source>
        <translation>对象库</translation>
    </message>
</context>
<context>
    <name>VCMapObjetoEditView</name>
    <message>
        <source>identificador</source>
        <translation>标识符</translation>
    </message>
    <message>
        <source>nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>estilos</source>
        <translation>样式</translation>
    </message>
    <message>
        <source>comentarios</source>
        <translation>注释</translation>
    </message>
    <message>
        <source>tabla asociada</source>
        <translation>关联表</translation>
    </message>
    <message>
        <source>Modificar %1 de %2 %3</source>
        <translation>修改 %2 %3 的%1</translation>
    </message>
</context>
<context>
    <name>VCMimeDataMap</name>
    <message>
        <source>Resolución de identificadores</source>
        <translation>解析标识符</translation>
    </message>
    <message>
        <source>Los objetos pegados tienen referencias sin resolver.
Si lo desea, puede elegir los objetos que las sustituyen.</source>
        <translation>粘贴的对象含有未解析的引用。
您可以选择用来替换它们的对象。</translation>
    </message>
</context>
<context>
    <name>VCProyectoModel</name>
    <message>
        <source>Entrada</source>
        <translation>输入</translation>
    </message>
    <message>
        <source>Salida</source>
        <translation>输出</translation>
    </message>
</context>
<context>
    <name>VCResolucionIdsModel</name>
    <message>
        <source>Id sin resolver</source>
        <translation>未解析的标识符</translation>
    </message>
    <message>
        <source>Id resuelto</source>
        <translation>已解析的标识符</translation>
    </message>
</context>
<context>
    <name>VCSitioDialog</name>
    <message>
        <source>Local</source>
        <translation>本地</translation>
    </message>
    <message>
        <source>Compartida</source>
        <translation>共享</translation>
    </message>
    <message>
        <source>Importada de:</source>
        <translation>导入自：</translation>
    </message>
    <message>
        <source>Propiedades de la solución</source>
        <translation>解决方案属性</translation>
    </message>
    <message>
        <source>Nombre:</source>
        <translation>名称：</translation>
    </message>
    <message>
        <source>Versión:</source>
        <translation>版本：</translation>
    </message>
    <message>
        <source>Servidor:</source>
        <translation>服务器：</translation>
    </message>
    <message>
        <source>Nº historia:</source>
        <translation>历史编号：</translation>
    </message>
    <message>
        <source>Modificada:</source>
        <translation>修改时间：</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Nombre vacío</source>
        <translation>名称为空</translation>
    </message>
    <message>
        <source>El nombre de la solución no puede estar vacío</source>
        <translation>解决方案的名称不能为空</translation>
    </message>
</context>
<context>
    <name>VCSitiosModel</name>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Ver</source>
        <translation>版本</translation>
    </message>
    <message>
        <source>Modificada</source>
        <translation>修改时间</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>样式</translation>
    </message>
    <message>
        <source>Local</source>
        <translation>本地</translation>
    </message>
</context>
</TS>
