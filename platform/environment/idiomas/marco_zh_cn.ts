<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>&amp;Deshacer</source>
        <translation>撤销(&amp;U)</translation>
    </message>
    <message>
        <source>&amp;Rehacer</source>
        <translation>重做(&amp;R)</translation>
    </message>
    <message>
        <source>Cor&amp;tar</source>
        <translation>剪切(&amp;T)</translation>
    </message>
    <message>
        <source>&amp;Copiar</source>
        <translation>复制(&amp;C)</translation>
    </message>
    <message>
        <source>&amp;Pegar</source>
        <translation>粘贴(&amp;P)</translation>
    </message>
    <message>
        <source>Pegar para otra tab&amp;la...</source>
        <translation>为其他表粘贴(&amp;A)...</translation>
    </message>
    <message>
        <source>&amp;Conectar...</source>
        <translation>连接(&amp;C)...</translation>
    </message>
    <message>
        <source>&amp;Desconectar</source>
        <translation>断开连接(&amp;D)</translation>
    </message>
    <message>
        <source>&amp;Mensajes y alertas</source>
        <translation>消息和警报(&amp;M)</translation>
    </message>
    <message>
        <source>&amp;Abrir solución...</source>
        <translation>打开解决方案(&amp;O)...</translation>
    </message>
    <message>
        <source>&amp;Guardar todo</source>
        <translation>全部保存(&amp;S)</translation>
    </message>
    <message>
        <source>Todo está guardado</source>
        <translation>已全部保存</translation>
    </message>
    <message>
        <source>&amp;Cerrar solución</source>
        <translation>关闭解决方案(&amp;C)</translation>
    </message>
    <message>
        <source>&amp;Propiedades de la solución...</source>
        <translation>解决方案属性(&amp;P)...</translation>
    </message>
    <message>
        <source>&amp;Salir</source>
        <translation>退出(&amp;X)</translation>
    </message>
    <message>
        <source>&amp;Desproteger</source>
        <translation>签出(&amp;O)</translation>
    </message>
    <message>
        <source>&amp;Guardar</source>
        <translation>保存(&amp;S)</translation>
    </message>
    <message>
        <source>Guardar y &amp;proteger</source>
        <translation>保存并签入(&amp;I)</translation>
    </message>
    <message>
        <source>Des&amp;cartar cambios y proteger</source>
        <translation>放弃更改并签入(&amp;D)</translation>
    </message>
    <message>
        <source>&amp;Recargar</source>
        <translation>重新加载(&amp;R)</translation>
    </message>
    <message>
        <source>Calculadora</source>
        <translation>计算器</translation>
    </message>
    <message>
        <source>Servidor: &lt;b&gt;%1&lt;/b&gt;</source>
        <translation>服务器：&lt;b&gt;%1&lt;/b&gt;</translation>
    </message>
    <message>
        <source>Editor de &amp;informes...</source>
        <translation>报表编辑器(&amp;R)...</translation>
    </message>
    <message>
        <source>&amp;Calculadora</source>
        <translation>计算器(&amp;C)</translation>
    </message>
    <message>
        <source>&amp;Acerca de...</source>
        <translation>关于(&amp;A)...</translation>
    </message>
    <message>
        <source>Mensajes</source>
        <translation>消息</translation>
    </message>
    <message>
        <source>&amp;Nuevo objeto...</source>
        <translation>新建对象(&amp;N)...</translation>
    </message>
    <message>
        <source>Crear re&amp;jilla avanzada</source>
        <translation>创建高级表格(&amp;V)</translation>
    </message>
    <message>
        <source>&amp;Abrir</source>
        <translation>打开(&amp;O)</translation>
    </message>
    <message>
        <source>&amp;Localizar en el proyecto</source>
        <translation>在项目中定位(&amp;L)</translation>
    </message>
    <message>
        <source>&amp;Renombrar</source>
        <translation>重命名(&amp;R)</translation>
    </message>
    <message>
        <source>&amp;Eliminar</source>
        <translation>删除(&amp;D)</translation>
    </message>
    <message>
        <source>Nueva &amp;carpeta</source>
        <translation>新建文件夹(&amp;F)</translation>
    </message>
    <message>
        <source>Nueva &amp;subcarpeta</source>
        <translation>新建子文件夹(&amp;S)</translation>
    </message>
    <message>
        <source>&amp;Ordenar</source>
        <translation>排序(&amp;T)</translation>
    </message>
    <message>
        <source>S&amp;ubir</source>
        <translation>上移(&amp;U)</translation>
    </message>
    <message>
        <source>&amp;Bajar</source>
        <translation>下移(&amp;W)</translation>
    </message>
    <message>
        <source>Solución</source>
        <translation>解决方案</translation>
    </message>
    <message>
        <source>Proyecto</source>
        <translation>项目</translation>
    </message>
    <message>
        <source>Objetos</source>
        <translation>对象</translation>
    </message>
    <message>
        <source>Abra un objeto del proyecto con doble clic o con Intro.</source>
        <translation>双击或按回车键打开项目中的对象。</translation>
    </message>
    <message>
        <source>Abra una solución de este equipo o de un servidor, o cree una nueva.</source>
        <translation>打开本机或服务器上的解决方案，或新建一个。</translation>
    </message>
    <message>
        <source>Sin servidor</source>
        <translation>未连接服务器</translation>
    </message>
    <message>
        <source>%1 en %2</source>
        <translation>%1，位于 %2</translation>
    </message>
    <message>
        <source>&amp;Editor</source>
        <translation>编辑器(&amp;E)</translation>
    </message>
    <message>
        <source>Pestaña &amp;siguiente</source>
        <translation>下一个标签页(&amp;N)</translation>
    </message>
    <message>
        <source>Pestaña &amp;anterior</source>
        <translation>上一个标签页(&amp;P)</translation>
    </message>
    <message>
        <source>&amp;Cerrar pestaña</source>
        <translation>关闭标签页(&amp;C)</translation>
    </message>
    <message>
        <source>Cerrar las &amp;demás</source>
        <translation>关闭其他(&amp;O)</translation>
    </message>
    <message>
        <source>Cerrar &amp;todas</source>
        <translation>全部关闭(&amp;A)</translation>
    </message>
    <message>
        <source>No se ha hecho el cambio: el proyecto no está desprotegido.</source>
        <translation>未进行更改：项目尚未签出。</translation>
    </message>
    <message>
        <source>%1 (solo lectura)</source>
        <translation>%1（只读）</translation>
    </message>
</context>
<context>
    <name>VCArbolCaja</name>
    <message>
        <source>¿Desea eliminar %1 objetos?</source>
        <translation>要删除 %1 个对象吗？</translation>
    </message>
    <message>
        <source>Lo usan: %1</source>
        <translation>使用者：%1</translation>
    </message>
    <message>
        <source>¿Desea eliminar el objeto %1: %2?</source>
        <translation>要删除对象 %1：%2 吗？</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>删除</translation>
    </message>
    <message>
        <source>Son demasiados objetos para copiarlos de una vez.</source>
        <translation>对象过多，无法一次复制。</translation>
    </message>
</context>
<context>
    <name>VCArbolProyecto</name>
    <message>
        <source>No se puede usar el identificador %1: ya existe o no es válido.</source>
        <translation>无法使用标识符 %1：已存在或无效。</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>新建文件夹</translation>
    </message>
    <message>
        <source>Ordenar</source>
        <translation>排序</translation>
    </message>
</context>
<context>
    <name>VCListaCajas</name>
    <message>
        <source>con contraseña</source>
        <translation>需要密码</translation>
    </message>
    <message>
        <source>sin guardar</source>
        <translation>未保存</translation>
    </message>
    <message>
        <source>desprotegido</source>
        <translation>已签出</translation>
    </message>
    <message>
        <source>lo tiene %1</source>
        <translation>由 %1 占用</translation>
    </message>
</context>
<context>
    <name>VCSolucionAbierta</name>
    <message>
        <source>%1 tiene desprotegido el proyecto %2, pero su programa no da señales. ¿Quiere desprotegerlo aquí?

Si ese programa está aún abierto, no podrá guardar lo que tenga pendiente.</source>
        <translation>%1 已签出项目 %2，但其程序没有响应。要在此处签出吗？

如果那个程序仍然打开，它将无法保存尚未保存的内容。</translation>
    </message>
    <message>
        <source>El proyecto %1 sigue desprotegido desde otra sesión suya. ¿Quiere seguir con él aquí?

Si ese programa está aún abierto, no podrá guardar lo que tenga pendiente.</source>
        <translation>项目 %1 仍由您的另一个会话签出。要在此处继续吗？

如果那个程序仍然打开，它将无法保存尚未保存的内容。</translation>
    </message>
    <message>
        <source>%1 no tiene la solución %2</source>
        <translation>%1 上没有解决方案 %2</translation>
    </message>
    <message>
        <source>No se han podido leer todos los proyectos de %1</source>
        <translation>无法读取 %1 的全部项目</translation>
    </message>
    <message>
        <source>Ya existe la solución %1</source>
        <translation>解决方案 %1 已存在</translation>
    </message>
    <message>
        <source>No se puede crear la carpeta de la solución %1</source>
        <translation>无法创建解决方案 %1 的文件夹</translation>
    </message>
    <message>
        <source>El proyecto %1 está protegido.
Contraseña:</source>
        <translation>项目 %1 受保护。
密码：</translation>
    </message>
    <message>
        <source>La contraseña no es correcta.</source>
        <translation>密码不正确。</translation>
    </message>
    <message>
        <source>El servidor no ha permitido desproteger el proyecto %1.</source>
        <translation>服务器不允许签出项目 %1。</translation>
    </message>
    <message>
        <source>%1 tiene desprotegido el proyecto %2.</source>
        <translation>%1 已签出项目 %2。</translation>
    </message>
    <message>
        <source>No se ha podido guardar el proyecto %1. Sus cambios siguen aquí: si se ha perdido la conexión, conecte de nuevo con el servidor y vuelva a guardar.</source>
        <translation>无法保存项目 %1。您的更改仍在：如果连接已断开，请重新连接服务器后再次保存。</translation>
    </message>
    <message>
        <source>Si ha seguido con él en otra sesión suya, esta ya no puede guardarlo: pase allí sus cambios.</source>
        <translation>如果您已在自己的另一个会话中继续编辑该项目，此会话将无法再保存它：请把更改转到那边。</translation>
    </message>
    <message>
        <source>Se perderán los cambios sin guardar del proyecto %1.</source>
        <translation>项目 %1 中未保存的更改将会丢失。</translation>
    </message>
    <message>
        <source>No se ha podido leer el proyecto %1</source>
        <translation>无法读取项目 %1</translation>
    </message>
    <message>
        <source>No se ha podido proteger el proyecto %1</source>
        <translation>无法签入项目 %1</translation>
    </message>
    <message>
        <source>No tiene permiso para eliminar proyectos de esta solución.</source>
        <translation>您无权删除此解决方案的项目。</translation>
    </message>
    <message>
        <source>Otro usuario lo tiene desprotegido.</source>
        <translation>其他用户已将其签出。</translation>
    </message>
    <message>
        <source>El servidor tiene instancias suyas.</source>
        <translation>服务器上有它的实例。</translation>
    </message>
    <message>
        <source>No se puede eliminar %1: el proyecto %2 hereda de él.</source>
        <translation>无法删除 %1：项目 %2 继承自它。</translation>
    </message>
    <message>
        <source>¿Eliminar el proyecto %1 con todo lo que contiene? No se puede deshacer.</source>
        <translation>要删除项目 %1 及其全部内容吗？此操作无法撤销。</translation>
    </message>
    <message>
        <source>La solución es compartida: otras pueden heredar de él.</source>
        <translation>该解决方案是共享的：其他解决方案可能继承自它。</translation>
    </message>
    <message>
        <source>Eliminar proyecto</source>
        <translation>删除项目</translation>
    </message>
    <message>
        <source>No se ha podido eliminar el proyecto %1. %2</source>
        <translation>无法删除项目 %1。%2</translation>
    </message>
    <message>
        <source>Hay enlaces del proyecto %1 que no siguen aún a las claves de sus maestros. Lo harán cuando se desproteja.

%2</source>
        <translation>项目 %1 的某些链接尚未跟随其主表的键。签出后将会跟随。

%2</translation>
    </message>
    <message>
        <source>Compruebe los scripts que nombran %1, pues no siguen a un cambio de identificador:
%2</source>
        <translation>请检查引用 %1 的脚本，它们不会随标识符的更改而更新：
%2</translation>
    </message>
    <message>
        <source>Han cambiado identificadores que también nombran otros proyectos sin guardar: %1.

Los clientes no los encontrarán hasta que se guarden todos. ¿Guardarlos también?</source>
        <translation>其他未保存的项目也引用了已更改的标识符：%1。

在全部保存之前，客户端将找不到它们。是否一并保存？</translation>
    </message>
    <message>
        <source>Tablas que dejan atrás sus registros: %1.
El servidor los conserva, y volverán a verse cuando una tabla con ese identificador resida en disco. Para llevárselos al renombrarla, guarde antes de cambiar también su nombre.</source>
        <translation>将留下其记录的表：%1。
服务器会保留这些记录，当具有该标识符的表驻留在磁盘上时即可再次看到。重命名表时如需带走其记录，请先保存，再更改其名称。</translation>
    </message>
    <message>
        <source>Campos que pierden sus valores: %1.
Para conservarlos al renombrar un campo, guarde antes de moverlo o de cambiar su tipo o su longitud.</source>
        <translation>将丢失值的字段：%1。
重命名字段时如需保留其值，请先保存，再移动字段或更改其类型或长度。</translation>
    </message>
    <message>
        <source>Tablas que se quedan sin código: %1.
Sus registros se encuentran por el campo y el índice ID. Sin ellos se verán vacíos todos los enlaces a estas tablas.</source>
        <translation>将失去代码的表：%1。
这些表的记录通过字段 ID 和索引 ID 查找。缺少它们时，指向这些表的所有链接都将显示为空。</translation>
    </message>
    <message>
        <source>Ítems que ya no existen: %1.
Los registros que los tienen conservan su código, pero se verán vacíos.</source>
        <translation>已不存在的项：%1。
使用这些项的记录会保留其代码，但将显示为空。</translation>
    </message>
    <message>
        <source>Guardar el proyecto %1 afecta a los datos que haya en el servidor.</source>
        <translation>保存项目 %1 会影响服务器上的现有数据。</translation>
    </message>
</context>
<context>
    <name>VCVentanaEntorno</name>
    <message>
        <source>Se&amp;rvidor</source>
        <translation>服务器(&amp;R)</translation>
    </message>
    <message>
        <source>&amp;Solución</source>
        <translation>解决方案(&amp;S)</translation>
    </message>
    <message>
        <source>&amp;Proyecto</source>
        <translation>项目(&amp;P)</translation>
    </message>
    <message>
        <source>&amp;Objeto</source>
        <translation>对象(&amp;O)</translation>
    </message>
    <message>
        <source>&amp;Editar</source>
        <translation>编辑(&amp;E)</translation>
    </message>
    <message>
        <source>&amp;Herramientas</source>
        <translation>工具(&amp;T)</translation>
    </message>
    <message>
        <source>A&amp;yuda</source>
        <translation>帮助(&amp;H)</translation>
    </message>
    <message>
        <source>Principal</source>
        <translation>主要</translation>
    </message>
</context>
</TS>
