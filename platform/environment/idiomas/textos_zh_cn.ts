<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>Ninguna solución de este servidor es compartida.</source>
        <translation>此服务器上没有共享的解决方案。</translation>
    </message>
    <message>
        <source>%1 no es un nombre válido o ya existe en la carpeta.</source>
        <translation>%1 不是有效的名称，或已存在于该文件夹中。</translation>
    </message>
    <message>
        <source>Nue&amp;va rejilla...</source>
        <translation>新建表格(&amp;J)...</translation>
    </message>
    <message>
        <source>Nuevo &amp;gráfico...</source>
        <translation>新建图表(&amp;C)...</translation>
    </message>
    <message>
        <source>Nuevo &amp;formulario...</source>
        <translation>新建表单(&amp;B)...</translation>
    </message>
    <message>
        <source>Nueva &amp;tabla...</source>
        <translation>新建表(&amp;A)...</translation>
    </message>
    <message>
        <source>Arrastre un campo al formulario o al informe, o pulse Intro.</source>
        <translation>将字段拖到表单或报表上，或按回车键。</translation>
    </message>
    <message>
        <source>Elija primero una sección del informe.</source>
        <translation>请先选择报表的一个区段。</translation>
    </message>
    <message>
        <source>Abra un formulario o un informe de una tabla para ver aquí sus campos.</source>
        <translation>打开某个表的表单或报表，即可在此查看其字段。</translation>
    </message>
    <message>
        <source>Campos</source>
        <translation>字段</translation>
    </message>
    <message>
        <source>Navegador &amp;web</source>
        <translation>网页浏览器(&amp;W)</translation>
    </message>
    <message>
        <source>Navegador web</source>
        <translation>网页浏览器</translation>
    </message>
    <message>
        <source>No existe el fichero %1</source>
        <translation>文件 %1 不存在</translation>
    </message>
    <message>
        <source>Buscar en el texto</source>
        <translation>在文本中查找</translation>
    </message>
    <message>
        <source>No se ha encontrado &quot;%1&quot;</source>
        <translation>未找到“%1”</translation>
    </message>
    <message>
        <source>No se ha encontrado &quot;%1&quot; en los scripts de %2</source>
        <translation>在 %2 的脚本中未找到“%1”</translation>
    </message>
    <message>
        <source>Distinguir mayúsculas</source>
        <translation>区分大小写</translation>
    </message>
    <message>
        <source>&amp;Buscar en el texto</source>
        <translation>在文本中查找(&amp;F)</translation>
    </message>
    <message>
        <source>Buscar el &amp;siguiente</source>
        <translation>查找下一个(&amp;N)</translation>
    </message>
    <message>
        <source>Buscar el &amp;anterior</source>
        <translation>查找上一个(&amp;V)</translation>
    </message>
    <message>
        <source>Nuevo fichero</source>
        <translation>新建文件</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>新建文件夹</translation>
    </message>
    <message>
        <source>Importar ficheros...</source>
        <translation>导入文件...</translation>
    </message>
    <message>
        <source>Importar carpeta...</source>
        <translation>导入文件夹...</translation>
    </message>
    <message>
        <source>Guardar en el disco del cliente</source>
        <translation>保存到客户端磁盘</translation>
    </message>
    <message>
        <source>¿Eliminar %1? No se puede deshacer.</source>
        <translation>删除 %1？此操作无法撤销。</translation>
    </message>
    <message>
        <source>Importar ficheros</source>
        <translation>导入文件</translation>
    </message>
    <message>
        <source>Importar carpeta</source>
        <translation>导入文件夹</translation>
    </message>
    <message>
        <source>Ficheros</source>
        <translation>文件</translation>
    </message>
    <message>
        <source>Reemplazar por</source>
        <translation>替换为</translation>
    </message>
    <message>
        <source>Reemplazar todo</source>
        <translation>全部替换</translation>
    </message>
    <message>
        <source>¿Reemplazar &quot;%1&quot; por &quot;%2&quot; en todos los scripts de %3? No se puede deshacer.</source>
        <translation>在 %3 的所有脚本中将“%1”替换为“%2”？此操作无法撤销。</translation>
    </message>
    <message>
        <source>Buscar en scripts</source>
        <translation>在脚本中查找</translation>
    </message>
    <message>
        <source>Buscar y reemplazar en scr&amp;ipts</source>
        <translation>在脚本中查找和替换(&amp;I)</translation>
    </message>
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
    <message>
        <source>El paquete no llevará los cambios sin guardar.
¿Guardarlos antes?</source>
        <translation>安装包不会包含未保存的更改。
要先保存它们吗？</translation>
    </message>
    <message>
        <source>No se puede escribir %1</source>
        <translation>无法写入 %1</translation>
    </message>
    <message>
        <source>Paquete generado: %1</source>
        <translation>已生成安装包：%1</translation>
    </message>
    <message>
        <source>%1 ya tiene: %2.
¿Desea sustituir sus proyectos por los del paquete?</source>
        <translation>%1 已有：%2。
是否用安装包中的项目替换？</translation>
    </message>
    <message>
        <source>Instalar en %1</source>
        <translation>安装到 %1</translation>
    </message>
    <message>
        <source>Paquetes de instalación (*.kin);;Todos los ficheros (*)</source>
        <translation>安装包 (*.kin);;所有文件 (*)</translation>
    </message>
    <message>
        <source>No se puede instalar %1
%2</source>
        <translation>无法安装 %1
%2</translation>
    </message>
    <message>
        <source>%1 no se ha podido extraer entero</source>
        <translation>无法完整提取 %1</translation>
    </message>
    <message>
        <source>%1 no se puede leer hasta el final</source>
        <translation>无法完整读取 %1</translation>
    </message>
    <message>
        <source>&amp;Extraer...</source>
        <translation>提取(&amp;E)...</translation>
    </message>
    <message>
        <source>Crear pa&amp;quete de instalación...</source>
        <translation>创建安装包(&amp;Q)...</translation>
    </message>
    <message>
        <source>&amp;Instalar paquete...</source>
        <translation>安装软件包(&amp;I)...</translation>
    </message>
    <message>
        <source>&amp;Ver el contenido de un archivo...</source>
        <translation>查看归档内容(&amp;V)...</translation>
    </message>
    <message>
        <source>Importar de %1</source>
        <translation>从 %1 导入</translation>
    </message>
    <message>
        <source>Este equipo</source>
        <translation>本机</translation>
    </message>
    <message>
        <source>&amp;Importar</source>
        <translation>导入(&amp;I)</translation>
    </message>
    <message>
        <source>&amp;Solución:</source>
        <translation>解决方案(&amp;S)：</translation>
    </message>
    <message>
        <source>&amp;Destino:</source>
        <translation>目标(&amp;D)：</translation>
    </message>
    <message>
        <source>Ya existe la solución %1</source>
        <translation>解决方案 %1 已存在</translation>
    </message>
    <message>
        <source>%1 ya se había importado. ¿Desea sustituir sus proyectos?</source>
        <translation>%1 之前已导入。是否替换其项目？</translation>
    </message>
    <message>
        <source>Recibiendo %1</source>
        <translation>正在接收 %1</translation>
    </message>
    <message>
        <source>No se ha podido importar %1</source>
        <translation>无法导入 %1</translation>
    </message>
    <message>
        <source>%1 no comparte ninguna solución que usted pueda exportar</source>
        <translation>%1 没有共享您可以导出的解决方案</translation>
    </message>
    <message>
        <source>%1 se ha importado</source>
        <translation>已导入 %1</translation>
    </message>
    <message>
        <source>Adjuntar a %1</source>
        <translation>附加到 %1</translation>
    </message>
    <message>
        <source>No se ha podido adjuntar %1</source>
        <translation>无法附加 %1</translation>
    </message>
    <message>
        <source>%1 se ha adjuntado</source>
        <translation>已附加 %1</translation>
    </message>
    <message>
        <source>I&amp;mportar solución compartida...</source>
        <translation>导入共享的解决方案(&amp;M)...</translation>
    </message>
    <message>
        <source>Ad&amp;juntar fichero...</source>
        <translation>附加文件(&amp;J)...</translation>
    </message>
    <message>
        <source>No se puede adjuntar %1: su nombre solo puede tener letras latinas.</source>
        <translation>无法附加 %1：其名称只能包含拉丁字母。</translation>
    </message>
    <message>
        <source>Subobjetos</source>
        <translation>子对象</translation>
    </message>
    <message>
        <source>Ningún objeto elegido</source>
        <translation>未选择对象</translation>
    </message>
    <message>
        <source>&amp;Ir al objeto de la propiedad</source>
        <translation>转到属性的对象(&amp;G)</translation>
    </message>
    <message>
        <source>Crear el objeto de la &amp;propiedad</source>
        <translation>创建属性的对象(&amp;P)</translation>
    </message>
    <message>
        <source>Propiedades</source>
        <translation>属性</translation>
    </message>
    <message>
        <source>El identificador %1 no es válido o ya existe.</source>
        <translation>标识符 %1 无效或已存在。</translation>
    </message>
    <message>
        <source>Carpetas compartidas</source>
        <translation>共享文件夹</translation>
    </message>
    <message>
        <source>Crear directorio...</source>
        <translation>创建目录...</translation>
    </message>
    <message>
        <source>Enviar ficheros...</source>
        <translation>上传文件...</translation>
    </message>
    <message>
        <source>Descargar...</source>
        <translation>下载...</translation>
    </message>
    <message>
        <source>Renombrar...</source>
        <translation>重命名...</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>删除</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>刷新</translation>
    </message>
    <message>
        <source>%1 no comparte ninguna carpeta con usted</source>
        <translation>%1 没有与您共享任何文件夹</translation>
    </message>
    <message>
        <source>Enviar ficheros</source>
        <translation>上传文件</translation>
    </message>
    <message>
        <source>Ya existe %1. ¿Reemplazarlo?</source>
        <translation>%1 已存在。是否替换？</translation>
    </message>
    <message>
        <source>Descargar</source>
        <translation>下载</translation>
    </message>
    <message>
        <source>Renombrar</source>
        <translation>重命名</translation>
    </message>
    <message>
        <source>Nuevo nombre:</source>
        <translation>新名称：</translation>
    </message>
    <message>
        <source>&quot;%1&quot; no vale como nombre</source>
        <translation>“%1”不是有效的名称</translation>
    </message>
    <message>
        <source>%1 elementos</source>
        <translation>%1 项</translation>
    </message>
    <message>
        <source>¿Eliminar %1 del servidor? No se puede deshacer.</source>
        <translation>要从服务器删除 %1 吗？此操作无法撤销。</translation>
    </message>
    <message>
        <source>Carpetas com&amp;partidas</source>
        <translation>共享文件夹(&amp;F)</translation>
    </message>
    <message>
        <source>El proyecto %1 no admite objetos de tipo %2.</source>
        <translation>项目 %1 不能包含 %2 类型的对象。</translation>
    </message>
    <message>
        <source>El proyecto %1 ya tiene un objeto %2.</source>
        <translation>项目 %1 中已有对象 %2。</translation>
    </message>
    <message>
        <source>%1 usa %2, que no se ve desde el proyecto %3.</source>
        <translation>%1 使用了 %2，而项目 %3 无法访问它。</translation>
    </message>
    <message>
        <source>¿Mover %1 al proyecto %2? Se cerrarán los editores y no se podrá deshacer nada de lo anterior.</source>
        <translation>要将 %1 移动到项目 %2 吗？编辑器将关闭，此前的操作将无法撤销。</translation>
    </message>
    <message>
        <source>Mover objeto</source>
        <translation>移动对象</translation>
    </message>
    <message>
        <source>&amp;Mover a otra carpeta...</source>
        <translation>移动到其他文件夹(&amp;M)...</translation>
    </message>
    <message>
        <source>Mover a un proyecto &amp;heredado...</source>
        <translation>移动到继承的项目(&amp;H)...</translation>
    </message>
    <message>
        <source>Propieda&amp;des de la carpeta...</source>
        <translation>文件夹属性(&amp;I)...</translation>
    </message>
    <message>
        <source>Nuevo proyecto de datos</source>
        <translation>新建数据项目</translation>
    </message>
    <message>
        <source>Nuevo proyecto de aplicación</source>
        <translation>新建应用项目</translation>
    </message>
    <message>
        <source>Propiedades del proyecto</source>
        <translation>项目属性</translation>
    </message>
    <message>
        <source>&amp;Esquema de la solución</source>
        <translation>解决方案图(&amp;D)</translation>
    </message>
    <message>
        <source>Esquema de la solución</source>
        <translation>解决方案图</translation>
    </message>
    <message>
        <source>&amp;Soluciones compartidas</source>
        <translation>共享解决方案(&amp;S)</translation>
    </message>
    <message>
        <source>Soluciones compartidas</source>
        <translation>共享解决方案</translation>
    </message>
    <message>
        <source>Toda la solución</source>
        <translation>整个解决方案</translation>
    </message>
    <message>
        <source>Solo el proyecto</source>
        <translation>仅本项目</translation>
    </message>
    <message>
        <source>No se ha mirado en los proyectos con contraseña: %1</source>
        <translation>已跳过有密码的项目：%1</translation>
    </message>
    <message>
        <source>Ningún objeto</source>
        <translation>没有对象</translation>
    </message>
    <message>
        <source>1 objeto</source>
        <translation>1 个对象</translation>
    </message>
    <message>
        <source>%1 objetos</source>
        <translation>%1 个对象</translation>
    </message>
    <message>
        <source>Refrescar</source>
        <translation>刷新</translation>
    </message>
    <message>
        <source>Del objeto actual</source>
        <translation>针对当前对象</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Buscar</source>
        <translation>查找</translation>
    </message>
    <message>
        <source>Errores</source>
        <translation>错误</translation>
    </message>
    <message>
        <source>Usos del objeto</source>
        <translation>对象的使用情况</translation>
    </message>
    <message>
        <source>Objetos usados</source>
        <translation>使用的对象</translation>
    </message>
    <message>
        <source>Resultados en objetos</source>
        <translation>对象查找结果</translation>
    </message>
    <message>
        <source>Buscar &amp;errores</source>
        <translation>查找错误(&amp;E)</translation>
    </message>
    <message>
        <source>Dónde se usa</source>
        <translation>使用位置</translation>
    </message>
    <message>
        <source>&amp;Qué usa</source>
        <translation>它使用的对象(&amp;E)</translation>
    </message>
    <message>
        <source>Buscar en &amp;objetos</source>
        <translation>在对象中查找(&amp;O)</translation>
    </message>
    <message>
        <source>Objeto encontrado siguiente</source>
        <translation>下一个找到的对象</translation>
    </message>
    <message>
        <source>Objeto encontrado anterior</source>
        <translation>上一个找到的对象</translation>
    </message>
    <message>
        <source>&amp;Nueva solución...</source>
        <translation>新建解决方案(&amp;N)...</translation>
    </message>
    <message>
        <source>Proyectos heredados</source>
        <translation>继承的项目</translation>
    </message>
    <message>
        <source>Dibujos</source>
        <translation>图片</translation>
    </message>
    <message>
        <source>Sin nombre</source>
        <translation>未命名</translation>
    </message>
    <message>
        <source>Proyectos de %1</source>
        <translation>%1 的项目</translation>
    </message>
    <message>
        <source>Guardados (en azul los que no están abiertos; doble clic los abre):</source>
        <translation>已保存的项目（蓝色表示未打开，双击可打开）：</translation>
    </message>
    <message>
        <source>Abiertos, con su herencia:</source>
        <translation>已打开的项目及其继承：</translation>
    </message>
    <message>
        <source>No se encuentra el proyecto %1. ¿Ha de dejar %2 de heredar de él?</source>
        <translation>找不到项目 %1。是否让 %2 不再继承它？</translation>
    </message>
    <message>
        <source>Pro&amp;yectos de la solución...</source>
        <translation>解决方案的项目(&amp;J)...</translation>
    </message>
    <message>
        <source>Nuevo proyecto de da&amp;tos...</source>
        <translation>新建数据项目(&amp;T)...</translation>
    </message>
    <message>
        <source>Nuevo proyecto de &amp;aplicación...</source>
        <translation>新建应用项目(&amp;A)...</translation>
    </message>
    <message>
        <source>Pr&amp;opiedades del proyecto...</source>
        <translation>项目属性(&amp;P)...</translation>
    </message>
    <message>
        <source>&amp;Quitar herencias perdidas...</source>
        <translation>移除丢失的继承(&amp;M)...</translation>
    </message>
    <message>
        <source>E&amp;liminar proyecto...</source>
        <translation>删除项目(&amp;L)...</translation>
    </message>
    <message>
        <source>Proyecto y heredados</source>
        <translation>本项目及继承的项目</translation>
    </message>
    <message>
        <source>Mover al proyecto</source>
        <translation>移动到项目</translation>
    </message>
    <message>
        <source>Otro usuario lo ha cambiado.</source>
        <translation>其他用户已更改它。</translation>
    </message>
    <message>
        <source>E&amp;liminar solución...</source>
        <translation>删除解决方案(&amp;L)...</translation>
    </message>
    <message numerus="yes">
        <source>Los proyectos heredados quedan como están: %n de sus scripts lo contienen.</source>
        <translation>
            <numerusform>继承的项目保持不变：其中 %n 个脚本包含该文本。</numerusform>
        </translation>
    </message>
    <message>
        <source>Se cambian los %1 elegidos a la vez.</source>
        <translation>将同时更改所选的 %1 个对象。</translation>
    </message>
    <message>
        <source>%1: queda en %2, lo más próximo que puede ser.</source>
        <translation>%1：现为 %2，即最接近的可用值。</translation>
    </message>
    <message>
        <source>%1 (copia)</source>
        <translation>%1（副本）</translation>
    </message>
    <message>
        <source>Archivos (*.kin *.kcs *.bak);;Todos los ficheros (*)</source>
        <translation>归档 (*.kin *.kcs *.bak);;所有文件 (*)</translation>
    </message>
    <message>
        <source>%1 no tiene estos proyectos de la solución: %2.

¿Eliminarlos también en el destino? No se puede deshacer.</source>
        <translation>%1 没有该解决方案的以下项目：%2。

是否也在目标位置删除它们？此操作无法撤销。</translation>
    </message>
    <message>
        <source>%1 (copia %2)</source>
        <translation>%1（副本 %2）</translation>
    </message>
    <message>
        <source>El proyecto %1 se ha leído de nuevo; sus pestañas se han cerrado.</source>
        <translation>项目 %1 已重新读取，其标签页已关闭。</translation>
    </message>
    <message>
        <source>Ya no está en este proyecto.</source>
        <translation>它已不在此项目中。</translation>
    </message>
    <message>
        <source>No se ha podido leer la lista de las soluciones de este equipo. Sus proyectos siguen en %1

Para recuperar una, cree una solución que se llame como su carpeta.</source>
        <translation>无法读取本机解决方案的列表。其项目仍在 %1

要恢复某个解决方案，请创建一个与其文件夹同名的解决方案。</translation>
    </message>
    <message>
        <source>En otro objeto va antes: %1</source>
        <translation>另一个对象中须先处理：%1</translation>
    </message>
    <message>
        <source>%1 no se entiende: la propiedad queda como estaba.</source>
        <translation>无法识别 %1：属性保持不变。</translation>
    </message>
    <message numerus="yes">
        <source>%n objetos tienen errores; &quot;Buscar errores&quot; los enumera. Lo que usaban de un proyecto vuelve si se hereda de nuevo.</source>
        <translation>
            <numerusform>%n 个对象有错误；“查找错误”会列出它们。重新继承后，它们所用的项目内容会恢复。</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>VCArbolCaja</name>
    <message>
        <source>¿Desea eliminar %1 objetos?</source>
        <translation>要删除 %1 个对象吗？</translation>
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
    <message>
        <source>Cortar</source>
        <translation>剪切</translation>
    </message>
    <message>
        <source>¿Desea cortar lo elegido? Quienes lo usan no encontrarán lo que se pegue en otro proyecto.</source>
        <translation>要剪切所选内容吗？粘贴到其他项目后，使用它的对象将找不到它。</translation>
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
    <name>VCDlgPaquete</name>
    <message>
        <source>Imágenes (*.png *.jpg *.jpeg *.bmp *.gif)</source>
        <translation>图片 (*.png *.jpg *.jpeg *.bmp *.gif)</translation>
    </message>
    <message>
        <source>Textos (*.txt);;Todos los ficheros (*)</source>
        <translation>文本 (*.txt);;所有文件 (*)</translation>
    </message>
    <message>
        <source>Paquete de instalación de %1</source>
        <translation>%1 的安装包</translation>
    </message>
    <message>
        <source>A&amp;brir descripción...</source>
        <translation>打开描述(&amp;B)...</translation>
    </message>
    <message>
        <source>G&amp;uardar descripción...</source>
        <translation>保存描述(&amp;U)...</translation>
    </message>
    <message>
        <source>&amp;Generar...</source>
        <translation>生成(&amp;G)...</translation>
    </message>
    <message>
        <source>&amp;Nombre:</source>
        <translation>名称(&amp;N)：</translation>
    </message>
    <message>
        <source>&amp;Logo:</source>
        <translation>徽标(&amp;L)：</translation>
    </message>
    <message>
        <source>Bann&amp;er:</source>
        <translation>横幅(&amp;E)：</translation>
    </message>
    <message>
        <source>L&amp;icencia:</source>
        <translation>许可证(&amp;I)：</translation>
    </message>
    <message>
        <source>Ficheros de datos:</source>
        <translation>数据文件：</translation>
    </message>
    <message>
        <source>&amp;Añadir...</source>
        <translation>添加(&amp;A)...</translation>
    </message>
    <message>
        <source>&amp;Quitar</source>
        <translation>移除(&amp;Q)</translation>
    </message>
    <message>
        <source>Descripciones de paquete (*.kii)</source>
        <translation>安装包描述 (*.kii)</translation>
    </message>
    <message>
        <source>%1 no es la descripción de un paquete</source>
        <translation>%1 不是安装包描述</translation>
    </message>
    <message>
        <source>No se puede escribir %1</source>
        <translation>无法写入 %1</translation>
    </message>
    <message>
        <source>Paquetes de instalación (*.kin)</source>
        <translation>安装包 (*.kin)</translation>
    </message>
</context>
<context>
    <name>VCInstalador</name>
    <message>
        <source>Acuerdo de licencia</source>
        <translation>许可协议</translation>
    </message>
    <message>
        <source>Solución %1</source>
        <translation>解决方案 %1</translation>
    </message>
    <message>
        <source>Directorio de datos %1</source>
        <translation>数据目录 %1</translation>
    </message>
    <message>
        <source>Fichero de datos %1: ya existe y se conserva</source>
        <translation>数据文件 %1：已存在，予以保留</translation>
    </message>
    <message>
        <source>Fichero de datos %1</source>
        <translation>数据文件 %1</translation>
    </message>
    <message>
        <source>Servidor</source>
        <translation>服务器</translation>
    </message>
    <message>
        <source>En el servidor, con su carpeta de datos:
haldur deploy CARPETA &quot;%1&quot;</source>
        <translation>在服务器上，使用其数据文件夹：
haldur deploy 文件夹 &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Para ponerlo en marcha la primera vez</source>
        <translation>首次投入运行</translation>
    </message>
    <message>
        <source>Error: el servidor lo ha rechazado o no responde. Puede repetir la instalación.</source>
        <translation>错误：服务器已拒绝或没有响应。您可以重新安装。</translation>
    </message>
    <message>
        <source>Comprobar que nadie tiene desprotegidos los proyectos</source>
        <translation>检查是否有人正在编辑这些项目</translation>
    </message>
    <message>
        <source>Error: %1 No se ha instalado nada.</source>
        <translation>错误：%1 未安装任何内容。</translation>
    </message>
    <message>
        <source>Los proyectos de %1 vuelven a ser los de antes</source>
        <translation>%1 的项目已恢复为以前的版本</translation>
    </message>
    <message>
        <source>Los proyectos de %1 quedan instalados: repita la instalación</source>
        <translation>%1 的项目保持已安装状态：请重新安装</translation>
    </message>
    <message>
        <source>Proyectos %1</source>
        <translation>项目 %1</translation>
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
    <name>VCPaquete</name>
    <message>
        <source>No es un paquete de instalación, o está incompleto.</source>
        <translation>它不是安装包，或者不完整。</translation>
    </message>
    <message>
        <source>Tiene dos ficheros de datos llamados %1.</source>
        <translation>它包含两个名为 %1 的数据文件。</translation>
    </message>
    <message>
        <source>Le falta %1.</source>
        <translation>它缺少 %1。</translation>
    </message>
    <message>
        <source>No se puede extraer %1: está dañado, o no cabe en %2.</source>
        <translation>无法提取 %1：已损坏，或 %2 空间不足。</translation>
    </message>
    <message>
        <source>Tiene un nombre no válido: %1</source>
        <translation>它包含无效的名称：%1</translation>
    </message>
    <message>
        <source>No tiene ningún proyecto de %1.</source>
        <translation>它不包含 %1 的任何项目。</translation>
    </message>
    <message>
        <source>El proyecto %1 está dañado.</source>
        <translation>项目 %1 已损坏。</translation>
    </message>
    <message>
        <source>La herencia de %1 es circular.</source>
        <translation>%1 的继承是循环的。</translation>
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
        <source>Han cambiado identificadores o claves que también usan otros proyectos sin guardar: %1.

Los clientes no tendrán los cambios completos hasta que se guarden todos. ¿Guardarlos también?</source>
        <translation>其他未保存的项目也使用了已更改的标识符或键：%1。

在全部保存之前，客户端无法获得完整的更改。是否一并保存？</translation>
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
    <message>
        <source>Tablas que dejan atrás sus registros: %1.
El servidor los conserva, pero solo los verá de nuevo quien deshaga el borrado o vuelva a una copia anterior del proyecto.</source>
        <translation>会留下记录的表：%1。
服务器会保留这些记录，但只有撤销删除或恢复项目的早期副本后才能再次看到。</translation>
    </message>
    <message>
        <source>Campos que pierden sus valores: %1.</source>
        <translation>会丢失值的字段：%1。</translation>
    </message>
    <message>
        <source>Campos en los que no cabe todo lo que cabía: %1.
Si algún registro tiene un valor que no quepa, los clientes seguirán con la versión anterior del proyecto.</source>
        <translation>容量变小的字段：%1。
如果某条记录的值放不下，客户端将继续使用项目的旧版本。</translation>
    </message>
    <message>
        <source>Campos que ya no guardan nada: %1.
Si algún registro tiene ahí un valor, los clientes seguirán con la versión anterior. Para prescindir de esos valores, elimine el campo, guarde y créelo de nuevo.</source>
        <translation>不再保存任何内容的字段：%1。
如果某条记录在此处有值，客户端将继续使用旧版本。若不需要这些值，请删除该字段，保存后重新创建。</translation>
    </message>
    <message>
        <source>Se han movido tablas entre %1 y %2. Sus registros solo van con ellas si se guardan a la vez.

¿Guardarlos juntos?</source>
        <translation>已在 %1 与 %2 之间移动了表。只有同时保存，记录才会随表一起移动。

是否一起保存？</translation>
    </message>
    <message>
        <source>El proyecto %1 sigue desprotegido desde otra sesión suya. ¿Quiere sustituirlo?

Si ese programa está aún abierto, no podrá guardar lo que tenga pendiente.</source>
        <translation>项目 %1 仍在您的另一个会话中处于编辑状态。要替换它吗？

如果该程序仍然打开，它将无法保存未完成的更改。</translation>
    </message>
    <message>
        <source>No se ha podido leer la lista de proyectos de %1</source>
        <translation>无法读取 %1 的项目列表</translation>
    </message>
    <message>
        <source>¿Eliminar la solución %1 con todo lo que contiene? No se puede deshacer.</source>
        <translation>要删除解决方案 %1 及其全部内容吗？此操作无法撤消。</translation>
    </message>
    <message>
        <source>Sus proyectos: %1</source>
        <translation>其项目：%1</translation>
    </message>
    <message>
        <source>La solución es compartida: otras pueden heredar de ella.</source>
        <translation>该解决方案是共享的：其他解决方案可能继承自它。</translation>
    </message>
    <message>
        <source>Eliminar solución</source>
        <translation>删除解决方案</translation>
    </message>
    <message>
        <source>No se ha podido eliminar toda la carpeta de la solución %1</source>
        <translation>无法删除解决方案 %1 文件夹中的全部内容</translation>
    </message>
    <message>
        <source>Otro programa ha guardado el proyecto %1 después de que se leyera aquí.

Si lo guarda ahora, se perderá lo que se hizo allí.</source>
        <translation>项目 %1 在此处读取之后，已被另一个程序保存。

如果现在保存，那里所做的更改将会丢失。</translation>
    </message>
    <message>
        <source>Han cambiado identificadores que también pueden usar otros proyectos sin guardar: %1. Si no descarta también sus cambios, busque errores después.</source>
        <translation>其他未保存的项目也可能使用了已更改的标识符：%1。如果不同时放弃这些项目的更改，请随后查找错误。</translation>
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
